/*
 * Tests that a new trial and a new applicant light their tabs in the clan window, and that looking
 * at a tab puts its light out. Two rounds run, each with a fresh clan record, so the second shows
 * that what was seen in the first does not keep later ones dark.
 */
using Messages;

namespace Game.Tests.Social;

public sealed class ClanBadgeTests : GameTest
{
    /// <summary>He looks at each, and the last one is gone when the next one comes.</summary>
    [Fact]
    public void Each_new_trial_and_applicant_lights_its_tab()
    {
        EnterAs(SamplePlayer.Late);
        for (var day = 0; day < 2; day++)
        {
            var clan = ClanSample.Pretend(SamplePlayer.Late, Hub);
            // Hands over a copy, because clan is changed below and the game must be able to tell
            // the new record from the one it holds.
            Hub.TakeClan(clan.Clone());
            Assert.Equal((false, false), Lit());

            clan.ApplyJoins.Add(new ClanMemModel { UserId = $"applicant{day}" });
            clan.Mems[1].MysteryTrials["mystery1"] = new() { Module = "mystery1", EndTime = NTPManager.Instance.time + IC.OneHour };
            Hub.TakeClan(clan);
            Assert.Equal((true, true), Lit());

            foreach (var tab in (string[])["Trial", "Join"])
            {
                Open(new ClanDetailWindow(Hub.clanData, tab)).CloseBtnEvent();
                PlayUntil(() => Top == null);
            }

            Assert.Equal((false, false), Lit());
        }

        (bool, bool) Lit() => (IsLit(RedPointKey.ClanTrialTab), IsLit(RedPointKey.ClanJoinTab));

        static bool IsLit(string key) => Main.redPointManager.getRedPointObj(key).isRedPoint;
    }
}
