namespace RankUI;

/// <summary>The sources of a player's attack and health.</summary>
public partial class RankDetialNode
{
    public void reload(RankPlayerStats stats)
    {
        trialDescLabel.Text = LocalizedUtils.Format("攻击{0}级 血量{1}级", stats.trainingAttackLevel, stats.trainingHealthLevel);
        var training = TrainingDataHandler.Instance.dataRoot;
        trialRangLabel.Text = Short(training.attackData.config.getEffect(stats.trainingAttackLevel));
        trialHealthRangLabel.Text = Short(training.healthData.config.getEffect(stats.trainingHealthLevel));
        bookDescLabel.Text = LocalizedUtils.Format("共{0}本", stats.sectBookCount);
        (bookRangLabel.Text, bookHealthRangLabel.Text) = (Short(stats.sectBookAttack), Short(stats.sectBookHealth));
        mindDescLabel.Text = LocalizedUtils.Format("共{0}本,最高为{1}阶心法  ", stats.mindCount, stats.maxMindLevel);
        mindRangLabel.Text = LongConvert.rateString(stats.mindAttackRate);
        mindHealthRangLabel.Text = LongConvert.rateString(stats.mindHealthRate);

        hideWeaponData.SelectedIndex = hideVanityData.SelectedIndex = stats.weaponData == null ? 1 : 0;
        if (stats.weaponData is not { } weapon)
        {
            (weaponDescLabel.Text, vaintydescLabel.Text) = (LocalizedUtils.Format(" 无数据"), LocalizedUtils.Format("无数据"));
            return;
        }

        var school = LocalizedUtils.StringForKey(WeaponCategory.GetNameById(weapon.config.weaponType));
        weaponDescLabel.Text = LocalizedUtils.Format("{0}熟练度{1}级 ", school, stats.weaponLevel);
        weaponRangLabel.Text = Short(stats.weaponAttack);
        vaintydescLabel.Text = stats.skinCount < 1
            ? LocalizedUtils.Format("通用及{0}时装共{1}件 ", school, stats.vanityCount)
            : LocalizedUtils.Format("通用及{0}时装共{1}件, 皮肤共{2}件 ", school, stats.vanityCount, stats.skinCount);
        (vaintyRangLabel.Text, vanityHealthRangLabel.Text) = (Short(stats.vanityAttack), Short(stats.vanityHealth));
    }

    private static string Short(double number) => ObjectConvert.toMPString(number);
}
