/*
 * Registers previews of the clan boss windows in different states, each built from sample data
 * when it is opened. The entrance previews go through Entrance, which builds a sample clan, lets
 * the caller change its boss record and hands the clan to Hub before the window is created.
 */
using Messages;

namespace Game.Social;

/// <summary>The clan's boss from the first day of the week to the reward.</summary>
public sealed class ClanBossPreview : PlayerPreview
{
    public ClanBossPreview() : base(SamplePlayer.Mid)
    {
        Open("nobody has fought him", () => Entrance(1, static boss =>
        {
            boss.Forms.Clear();
            boss.HpRate = boss.MaxHpRate;
        }));
        Open("another member fights him", () => Entrance(2, static boss =>
        {
            var own = Hub.accountData?.userId ?? "";
            boss.Forms.Add(new ClanTrialFormModel { UserId = own, Name = SamplePlayer.Mid.Name, Score = 0.02 });
            // A lock that ends in the future shows the boss as busy only if the record's UserId is
            // not the player's own.
            boss.LastTargetTime = NTPManager.Instance.time + 100;
        }));
        // Sets up no clan, so it lists whatever entries the clan data holds at that moment.
        Open("all places", static () => new ClanRankWindow());
        Open("he has fallen", () => Entrance(3, static boss => boss.HpRate = 0));
        Open("the week's reward", static () =>
        {
            Hub.clanData.reloadByGetRewardModel(new ClanTrialGetRewardModel
            {
                Period = 1, No = 2, Count = 0.3125, BossId = 4, Rewards = { ["clanPoint"] = 280, ["gem"] = 100 },
            });
            return new ClanTrialGetRewardWindow(Hub.clanData);
        });
    }

    private static ClanTrialWindow Entrance(int bossId, Action<ClanTrialModel> change)
    {
        var clan = ClanSample.Pretend(SamplePlayer.Mid, Hub);
        clan.Trial.BossId = bossId;
        change(clan.Trial);
        Hub.TakeClan(clan);
        return new ClanTrialWindow();
    }
}
