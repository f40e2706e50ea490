/*
 * Fills the panel with the score reached against the target, and with the seconds survived and
 * damage dealt beside the points that each brought.
 */
using static Game.Battle.HpTrialStageObject;

namespace CommonUI;

/// <summary>The sources of the points after a lost run in a forge.</summary>
public partial class MaterialTrialResultRewardContentNode
{
    public void reload(HpTrialStageObject stageObject)
    {
        // Both tables share their keys: factors holds the raw amounts, points what they earned.
        var (factors, points) = (stageObject.scoreFactorByScoreType, stageObject.scoreByScoreType);
        titleLabel.Text = LocalizedUtils.Format(
            "未在规定时间内达到{0}/{1}分",
            IntConvert.colorString((int)stageObject.currentPvpScore, "#FF0000"), (int)stageObject.hpParametersConfig.targetScore);
        descLabel1.Text = LocalizedUtils.Format("存活{0}秒,获得{1}分", Whole(factors, ScoreType.Time), Whole(points, ScoreType.Time));
        var damage = StringConvert.colorString(ObjectConvert.toMPString(Math.Floor(factors.GetValueOrDefault(ScoreType.Damage))));
        descLabel2.Text = LocalizedUtils.Format("造成{0}伤害,获得{1}分", damage, Whole(points, ScoreType.Damage));

        // A type that is missing counts as 0, and fractions are cut off, so 59.9 seconds show as
        // 59.
        static string Whole(Dictionary<ScoreType, double> table, ScoreType type) =>
            IntConvert.colorString((int)table.GetValueOrDefault(type));
    }
}
