/*
 * Warns that a trial needs a certain type of weapon and previews the first loadout that carries
 * one. OnInit looks that loadout up once and keeps it in heroSuitData, which decides the page, the
 * text, the preview and the slot that the exchange button leads to. The continue button works with
 * or without such a loadout.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>Tells the player which weapon a trial requires, and offers the first loadout that has one.</summary>
/// <param name="callback">Enters the trial.</param>
public sealed class TrialEquipAlertWindow(TrialDataRoot trialDataRoot, Action callback)
    : BattleWindow<TrialEquipAlertMainNode, TrialEquipAlertNode>
{
    private HeroSuitData? heroSuitData;

    /// <summary>
    /// The order of suitList decides between several matches; null means that no loadout fits.
    /// </summary>
    public HeroSuitData? getSuitData() =>
        educationData.heroData.suitList.FirstOrDefault(suit => suit.weapon?.config.weaponType == trialDataRoot.config.forceWeaponType);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.continueBtn.Clicked.Add(onClickContinueBtn);
        viewNode.exchangeBtn.Clicked.Add(onClickExchangeBtn);
        var root = trialDataRoot.config;
        var weapon = LocalizedUtils.Format("{0}武器", LocalizedUtils.StringForKey(WeaponCategory.GetNameById(root.forceWeaponType)));
        var (marked, trial) = (StringConvert.colorString(weapon), LocalizedUtils.StringForKey(root.name));
        heroSuitData = getSuitData();
        viewNode.hasSuit.SelectedIndex = heroSuitData == null ? 0 : 1;
        viewNode.scene.Icon = trialDataRoot.Picture;
        viewNode.descLabel.Text = heroSuitData == null
            ? LocalizedUtils.Format(
                "必须使用{0}得到一定分数才可通过{1},您携带的装备中没有{2},请更换装备后再来挑战", marked, trial, weapon)
            : LocalizedUtils.Format("必须使用{0}得到一定分数才可通过{1}", marked, trial);
        // The stage is created only to measure the loadout under the trial's conditions. It uses
        // the trial's first entry, so dataList must not be empty.
        if (heroSuitData != null)
            viewNode.suitNode.reload(educationNode, heroSuitData, educationNode.battleObject.createStageObject(trialDataRoot.dataList[0]));
    }

    private void onClickContinueBtn()
    {
        // Runs before the window closes. The loadout found is not put on here.
        callback();
        CloseBtnEvent();
    }

    private void onClickExchangeBtn()
    {
        educationNode.uiNode.eduTab = EduTab.Equipment;
        educationNode.uiNode.equipNode.onClickEquipTab();
        // Without a fitting loadout the player just lands on the equipment tab, with no slot
        // picked for him.
        if (heroSuitData?.weapon is { } required)
            educationNode.uiNode.equipNode.ShowSlotOf(required);
        PopupManager.Instance.HideAllWindow();
    }
}
