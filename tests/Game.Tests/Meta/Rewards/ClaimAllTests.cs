/*
 * Checks that everything claimable can be collected in one go, by ClaimAllRewardButton and by
 * claimAllReward on the hub. Both get their rewards from Track, a small source that keeps a list
 * of waiting rewards and drops each one when its callback is called. What is left in that list
 * shows whether a reward was really taken.
 */
using CommonUI;

namespace Game.Tests.Meta;

public sealed class ClaimAllTests : GameTest
{
    [Fact]
    public void The_button_shows_while_something_waits_and_pays_it_all_in_one_window()
    {
        EnterAs(SamplePlayer.Mid);
        var (track, other) = (new Track(), new Track());
        var claimAll = ClaimAllRewardButton.CreateInstance()!;
        UIRoot.Instance.AddChild(claimAll);
        claimAll.reload(Main, track, other);
        Assert.False(claimAll.button.Visible);

        track.Offer("gem", 30);
        other.Offer("gem", 12);
        // The button needs a moment to appear after the tracks have announced their rewards, and
        // it must be visible to be tapped.
        Frames(2);
        var gems = Hub.totalGem;
        Tap(claimAll.button);

        // The gems of both tracks, 30 + 12, arrive as one entry.
        Assert.Equal(42, Assert.Single(Open<RewardWindow>().reward).count);
        Frames(2);
        Assert.Equal((gems + 42, false, false), (Hub.totalGem, track.hasClaimableReward() || other.hasClaimableReward(), claimAll.button.Visible));
    }

    [Fact]
    public void Choices_stay_claimable_when_cancelled()
    {
        EnterAs(SamplePlayer.Mid);
        var track = new Track();
        track.Offer("bucket203", 1);
        track.Offer("bucket303", 1);
        // Null means that no answer has come yet, which keeps a late callback apart from a result
        // of false.
        bool? claimedAll = null;

        Hub.claimAllReward(track, result => claimedAll = result);
        // A bucket asks the player to choose. Closing the first one ends the whole claim, so both
        // buckets stay in the track.
        Open<BucketWindow>().CloseBtnEvent();

        PlayUntil(() => claimedAll != null);
        Assert.Equal((false, 2), (claimedAll, track.findAllClaimableReward().Count));
    }

    private sealed class Track : IRewardSourceRoot, IRewardSource
    {
        private readonly List<SimpleRewardListConfig> waiting = [];

        public event Action? anyRewardStateChangeEvent;

        /// <summary>
        /// The track is root and source at once and lists itself.
        /// </summary>
        public IEnumerable<IRewardSource> rewardSourceList => [this];

        public RewardChannel rewardChannel => SampleShare.Channel;

        public string module => "dailyTask";

        public void Offer(string key, double count)
        {
            var reward = new SimpleRewardListConfig();
            reward.initializeByParameters(new() { [key] = count });
            waiting.Add(reward);
            // Raised after the reward has been added, so that a listener who asks at once already
            // finds it.
            anyRewardStateChangeEvent?.Invoke();
        }

        public bool hasClaimableReward(IRewardSourceRoot root) => waiting.Count > 0;

        /// <summary>
        /// The query is lazy and its callbacks change the list it reads. A caller has to copy the
        /// result before calling them, or the enumeration throws.
        /// </summary>
        public IEnumerable<SimpleRewardListConfigWithCallback> findAllClaimableReward(IRewardSourceRoot root) =>
            waiting.Select(reward => new SimpleRewardListConfigWithCallback(reward, () => waiting.Remove(reward)));
    }
}
