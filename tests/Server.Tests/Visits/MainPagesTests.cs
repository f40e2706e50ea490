using EducationUI;

namespace Server.Tests;

/// <summary>
/// The main screen, the tour, the sect and the store, for a player among others: he is in a clan, has friends, and people ask him for something.
/// </summary>
[BeginsFirst]
public sealed class MainPagesTests : TryOutTest
{
    /// <summary>Events, modes and growth have tests of their own, like the battle pass.</summary>
    private static readonly string[] Others = ["Game.Events", "Game.Modes", "Game.Meta"];

    [Fact]
    public void Every_button_does_what_it_says() => Visit(() =>
    {
        Arrive(FirstDay, TimeSpan.FromDays(1), amongOthers: true);
        TryOut(
            "Main",
            static window => window is SettingWindow or AccountDeleteWindow || (window is not BPWindow && !Others.Contains(window.GetType().Namespace)),
            static () => [Tab(EduTab.None), Tab(EduTab.Tour), Tab(EduTab.Talent), Tab(EduTab.Store)],
            TimeSpan.FromDays(1),
            gifts: () =>
            {
                Give("gem", 200_000);
                Give("honor", 20_000);
                BringAskers();
            });
    });

    private void BringAskers()
    {
        foreach (var i in Enumerable.Range(1, 4))
        {
            var applicant = new ClanCaller(World);
            applicant.Save([("player", $$"""{"showName":"香客{{i}}","avId":{{i}}}""")]);
            Assert.Equal(0, applicant.Apply(Hub.clanData.clanId));
            var friend = new FriendCaller(World, $"過客{i}");
            Assert.Equal(0, friend.Ask(Account.userId!));
            if (i == 1)
                friend.BuildHouse(); // friends stand in the order of their houses
            (Names[applicant.Id], Names[friend.Id]) = ($"香客{i}", $"過客{i}");
            Play(2, framesPerSecond: 10); // their times give them their order
        }

        foreach (var member in Hub.clanData.mems.Values)
            Names[member.UserId] = member.Name;
        var stranger = new FriendCaller(World, "生人");
        Names[stranger.Id] = "生人";
        Words["Friend"] = $"{AtServer("SELECT number FROM users WHERE id = ?1", stranger.Id)}";
        Words["Clan"] = $"{new ClanCaller(World).Found("隔壁山頭")}";
    }
}
