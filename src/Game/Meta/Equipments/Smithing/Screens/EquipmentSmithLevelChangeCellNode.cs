/*
 * Draws one row of the smithy's affix list and opens the windows for improving and replacing its
 * affix. reload stores the data, subscribes to the buttons and the data events, and then draws;
 * afterwards the row redraws itself when a piece is smithed or reset or an affix changes. Scope is
 * renewed before the subscriptions are made, so a row that is filled again starts with a new set.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>One place for an affix: locked, or the affix with buttons to improve and to replace it.</summary>
public partial class EquipmentSmithLevelChangeCellNode
{
    private static readonly string[] titleList = ["能力一", "能力二", "能力三", "能力四"];

    private EducationData educationData = null!;
    private EquipmentInstance equipmentInstance = null!;
    private EquipmentSmithLevelInstance levelInstance = null!;

    public void reload(
        EducationNode educationNode, EquipmentInstance equipmentInstance, EquipmentSmithLevelInstance levelInstance, int index)
    {
        Scope.Renew(educationNode);
        (educationData, this.equipmentInstance, this.levelInstance) = (educationNode.mainData, equipmentInstance, levelInstance);
        // A row beyond the titles gets an empty one instead of an index error.
        titleLabel.Text = index < titleList.Length ? LocalizedUtils.StringForKey(titleList[index]) : "";
        // Places above MaxLevelByShow announce themselves as still to come, and the others name
        // the level that unlocks them. The text is set for open places too; the lock itself is
        // decided in Redraw.
        lockLabel.Text = levelInstance.id > EquipmentSmith.MaxLevelByShow
            ? LocalizedUtils.StringForKey("敬请期待")
            : LocalizedUtils.Format("达到锻造{0}阶解锁", levelInstance.config.level);
        // Replacing needs at least two candidates: the current affix and one other.
        canChangeAbility.SelectedIndex = levelInstance.abilitys.Count > 1 ? 1 : 0;

        Scope.On(changeAbilityBtn.Clicked, onClickLevelChangeAbilityBtn);
        Scope.On(changeRateBtn.Clicked, onClickLevelChangeRateBtn);
        Scope.Listen(educationData, it =>
        {
            it.upgradeEquipmentSmithAction += _ => Redraw();
            it.resetEquipmentSmithAction += _ => Redraw();
            // A change of resources can only affect whether a try is affordable, so the red point
            // is enough here.
            it.changeResourceEvent += _ => reloadRedPoint();
        });
        Scope.Listen(levelInstance.smithInstance, it =>
        {
            it.addAbilityAction += (_, _, _) => Redraw();
            it.changeAbilityRateAction += (_, _) => Redraw();
        });
        Redraw();
    }

    /// <summary>The page of <c>limitStatus</c>: whether the affix can improve now, after more smithing, or not at all.</summary>
    public static string LimitOf(EquipmentSmithLevelInstance place) =>
        !place.isReachCrMaxVal ? "normal" : place.smithInstance.isMaxLevelByShow ? "max" : "canUpgrade";

    private void Redraw()
    {
        // Reaching the level is enough: a place with level 3 is locked at smith level 2 and open
        // at 3.
        isLocked.SelectedIndex = equipmentInstance.smithLevel < levelInstance.config.level ? 1 : 0;
        reloadDesc();
        reloadRedPoint();
    }

    private void reloadDesc()
    {
        // Without an affix there is no maxCount for the bar, so only the text is set.
        if (levelInstance.currentAbilityInstance is not { } affix)
        {
            descLabel.Text = LocalizedUtils.StringForKey("未选择");
            return;
        }

        limitStatus.SelectedPage = LimitOf(levelInstance);
        // At the limit the range is left out, as the value has no room left in it at this smith
        // level.
        descLabel.Text = levelInstance.isReachCrMaxVal ? affix.localizedDesc : affix.getDescWithRange();
        (bar.Max, bar.Value) = (affix.maxCount, levelInstance.val);
    }

    private void reloadRedPoint() => isRedPoint.SelectedIndex = educationData.CanRefine(levelInstance) ? 1 : 0;

    private void onClickLevelChangeAbilityBtn()
    {
        // The window reads the current affix without a null check, so it must not open for an
        // empty place.
        if (levelInstance.currentAbilityInstance != null)
            PopupManager.Instance.ShowWindow(new EquipmentSmithChangeAbilityWindow(equipmentInstance, levelInstance));
    }

    private void onClickLevelChangeRateBtn()
    {
        // One test covers two cases, a place without an affix and an affix without a cost. Either
        // would make the rate window fail on creation, where it reads the price.
        if (levelInstance.currentAbilityInstance?.getCrCost() == null)
            educationData.mainNode?.onClickLockBtn();
        else
            PopupManager.Instance.ShowWindow(new EquipmentSmithChangeRateWindow(equipmentInstance, levelInstance));
    }
}
