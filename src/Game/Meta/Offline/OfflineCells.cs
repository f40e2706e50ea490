using EducationUI;

namespace OfflineUI;

/// <summary>A cell for the first stage of a segment. The player's segment is marked.</summary>
public partial class OfflineSegCellNode
{
    /// <param name="segConfig">Null for the empty cells at both ends.</param>
    public void reload(EducationNode educationNode, OfflineSegConfig? segConfig)
    {
        Scope.Renew(educationNode);
        node.Visible = segConfig != null;
        if (segConfig == null)
            return;

        node.title.Text = LocalizedUtils.Format("{0}关", segConfig.startStage);
        Scope.Listen(educationNode.mainData.chapterData, it => it.maxStageChangeEvent += Mark);
        Mark();

        void Mark() => node.current.SelectedIndex = segConfig == educationNode.mainData.OfflineSegment ? 1 : 0;
    }
}

/// <summary>The amount of one reward per hour.</summary>
public partial class OfflineRewardRateNode
{
    /// <param name="reward">The amount per second.</param>
    public void reload(SimpleRewardConfig reward)
    {
        var isExp = reward.rewardType == SimpleRewardType.WeaponExp;
        iconLoader.Url = Resource.getResourceIcon(isExp ? Resource.WeaponExpJuan : reward.rewardId);
        nameLabel.Text = isExp ? LocalizedUtils.StringForKey("武器熟练度") : Resource.getResourceName(reward.rewardId);
        var perHour = Math.Round(reward.count * IC.OneHour, 2); // 0.7 as a float would come to 2519
        countLabel.Text = ObjectConvert.toMPString(perHour) + LocalizedUtils.StringForKey("/小时");
    }
}

/// <summary>The player's level in a weapon type, now and after the claim.</summary>
public partial class OfflineWeaponLevelNode
{
    public void reload(WeaponData weaponData, double extraExp)
    {
        var (level, exp) = weaponData.getLevelAndExpByExtraExp(extraExp);
        var gained = level - weaponData.level;
        weaponType.SelectedIndex = weaponData.id - 1;
        levelLabel.Text = LocalizedUtils.Format("等级{0}", weaponData.level);
        levelUpLabel.Text = gained > 0 ? $"+{gained}" : "";
        (Max, Value) = (weaponData.needExp, weaponData.isMaxLevel ? weaponData.needExp : gained > 0 ? 0 : weaponData.exp);
        (bar2.Max, bar2.Value) = (weaponData.getNeedExpByLevel(level), exp);
    }
}
