/*
 * Shows one weapon type as a row and keeps it current. reload binds the row to a weapon and fills
 * it; after that, a change of status redraws the lock, experience the bar, and a new level the
 * texts and the skill. The touch handlers from OnCreated read the fields that reload sets, so
 * reload must run before the player can touch the row.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>A weapon type on the hero's page: its level, its experience, and what the next level gives.</summary>
public partial class WeaponLevelCellNode
{
    private EducationData educationData = null!;
    private WeaponData weaponData = null!;

    public void reload(EducationNode educationNode, WeaponData weaponData)
    {
        Scope.Renew(educationNode);
        (educationData, this.weaponData) = (educationNode.mainData, weaponData);
        Visible = !weaponData.config.hide;
        // Ids start at 1 and pages at 0, so the fist, id 1, selects page 0.
        weaponType.SelectedIndex = weaponData.id - 1;
        titleLabel.Text = LocalizedUtils.Format("{0}熟练度", weaponData.config.localizedName);
        lockLabel.Text = UnlockStage() is { } stage ? LocalizedUtils.Format("通过第{0}关即可解锁", stage) : LocalizedUtils.Format("尚未解锁");

        Scope.BindBadge(RedPointKey.WeaponLevel + weaponData.id, redPointStatus);
        // The event is raised for whichever weapon type changed, so the row reads its own status
        // again.
        Scope.Listen(educationData, it => it.weaponNewStatusChangeEvent += _ => reloadLockStatus());
        Scope.Listen(weaponData, it =>
        {
            it.expChangeAction += _ => reloadExp();
            it.upgradeLevelAction += _ => reloadLevel();
        });
        reloadLevel();
        reloadExp();
        reloadLockStatus();
    }

    protected override void OnCreated()
    {
        TouchBegan.Add(() => educationData.viewWeapon(weaponData));
        Clicked.Add(onClickInfoBtn);
    }

    /// <summary>The first stage that gives a weapon of this kind.</summary>
    private int? UnlockStage() => educationData.getStageRewardList(ignoreHide: false).Find(stage => stage.config.reward.Any(reward =>
        reward.rewardType == SimpleRewardType.Equipment && reward.equipmentData?.config.weaponType == weaponData.id))?.config.stageId;

    private void reloadLevel()
    {
        levelLabel.Text = weaponData.isMaxLevel ? LocalizedUtils.Format("已满级") : LocalizedUtils.Format("等级{0}", weaponData.level);
        var next = weaponData.getSkillByLevel(weaponData.level + 1);
        hasReward.SelectedIndex = next == null ? 0 : 1;
        rewardTitleLabel.Text = LocalizedUtils.StringForKey(next == null ? "已解锁" : "下一级");
        // At the top level there is no next skill: the icon falls back to that of the present
        // level, and the description stays empty.
        skillNode.Url = (next ?? weaponData.getSkillByLevel(weaponData.level))?.iconUrl ?? "";
        skillDesc.Text = next is { IsNamedSkill: true } ? next.localizedName : next?.localizedDesc ?? "";
    }

    /// <summary>
    /// addExp sets exp to 0 at the top level, so the bar gets needExp instead and looks full, not
    /// empty.
    /// </summary>
    private void reloadExp() =>
        (progressBar.Max, progressBar.Value) = (weaponData.needExp, weaponData.isMaxLevel ? weaponData.needExp : weaponData.exp);

    private void reloadLockStatus() => isLocked.SelectedIndex = weaponData.newStatus == WeaponDataStatus.Locked ? 1 : 0;

    private void onClickInfoBtn()
    {
        if (weaponData.newStatus != WeaponDataStatus.Locked)
            PopupManager.Instance.ShowWindow(new WeaponLevelInfoWindow(weaponData));
    }
}
