/*
 * Sends a snapshot of the player's progress to StatManager, which SSStatObject records as
 * "user_set".
 */
namespace Game.State;

/// <summary>The player's progress for the statistics.</summary>
partial class EducationData
{
    public void statUserProperty()
    {
        var player = StatProgress.Of(this);
        StatManager.gt_set_property(
            DataTimeConvert.timestampDefaultForamt(NTPManager.Instance.time), Text(player.FirstPayTime), Text(player.LastPayTime),
            chapterData?.maxStage ?? 0, player.AttackLevel, player.HealthLevel, player.House, player.HouseLevel, player.LoginDays,
            player.TotalPay, totalGold, totalGem, totalIron, totalHonor, totalKey4, totalKey3, player.VipLevel, player.VipPoints);

        // A time below 1 gives an empty text, which IfGiven in SSStatObject then leaves out of the
        // event.
        static string Text(int time) => time < 1 ? "" : DataTimeConvert.timestampDefaultForamt(time);
    }
}
