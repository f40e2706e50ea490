/*
 * Hands raid messages to updateFriendModel and looks at what they do to the player's silver and to
 * the banners, then drives the daily login task with the test clock. Raid writes the raider's
 * house level into the message's JSON and uses the id as his name, by which the banners can be
 * told apart.
 */
using Messages;

namespace Game.Tests.Social;

/// <summary>What a raid costs, how its banners queue, and how the tasks count days. The mid player builds house 2.</summary>
public sealed class FriendRulesTests : GameTest
{
    /// <summary>
    /// The shares are 35, 25 and 15 percent for a raider of a lower, equal or higher house. Of
    /// 100,000 silver 35 percent would be 35,000, so the limit applies: 50 times 125 is 6250.
    /// </summary>
    [Theory]
    [InlineData(1, 1000, 350)]
    [InlineData(2, 1000, 250)]
    [InlineData(3, 1000, 150)]
    [InlineData(1, 100_000, 6250)]
    public void A_raid_takes_a_share_by_the_raiders_house_and_at_most_fifty_base_rewards(int house, double silver, double loss)
    {
        var hub = SamplePlayer.Mid.LoadHub();
        hub.addResource(Resource.LGPoint, silver - hub.resourceCount(Resource.LGPoint));
        hub.updateFriendModel(new() { ReplyMsg = { Raid(1, house) } });
        Assert.Equal(silver - loss, hub.resourceCount(Resource.LGPoint), 0.001);
    }

    [Fact]
    public void Banners_follow_each_other_and_no_more_than_ten_wait()
    {
        EnterAs(SamplePlayer.Mid);
        Hub.updateFriendModel(new() { ReplyMsg = { Enumerable.Range(1, 13).Select(static id => Raid(id, 1)) } });

        var shown = new List<string>();
        for (; Main.msgTipsNode.displayAnime; Play(0.5f))
            shown.Add(Main.msgTipsNode.nameLabel.Text);
        // One banner is on show while ten wait, so raids 12 and 13 are dropped. Distinct is needed
        // because a banner may be read at several half-second looks.
        Assert.Equal(Enumerable.Range(1, 11).Select(static id => $"【{id}】"), shown.Distinct());
    }

    [Fact]
    public void The_login_task_counts_each_day_once()
    {
        var hub = SamplePlayer.Mid.LoadHub();
        var task = hub.friendData.taskList.Single(static one => one.taskType == TaskType.MRDL);
        for (var day = 1; day <= 3; day++)
        {
            hub.statMRDL();
            hub.statMRDL();
            Assert.Equal((day, day == 3), (task.count, task.status == TaskStatus.Complete));
            Time.MoveClock(TimeSpan.FromDays(1));
        }
    }

    private static FriendMsgModel Raid(int id, int house) =>
        new() { MsgId = id, UserName = $"{id}", MsgType = FriendMsg.Rob, MsgContent = $$"""{"hl":{{house}}}""" };
}
