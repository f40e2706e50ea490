namespace Game.Tests.Meta;

public sealed class BucketTests : GameTest
{
    private const int Weapons = 205;

    private readonly List<string> heard = [];

    public BucketTests() => EnterAs(SamplePlayer.New);

    private SimpleRewardListConfig Candidates => Hub.bucketDataRoot.getData(Weapons)!.config.rewardList;

    [Theory]
    [InlineData(1, new[] { 0, 1 }, "1")]
    [InlineData(3, new[] { 0, 0, 0 }, "0 0 0")]
    [InlineData(2, new[] { 0, 1, 2 }, "1 2")]
    [InlineData(2, new[] { 0, 1, 1, 3 }, "0 3")]
    public void Taps_pick_replace_and_take_back(int count, int[] taps, string given)
    {
        var window = Claim(count);
        foreach (var candidate in taps)
            Tap(window.viewNode.rewardList.GetItem(candidate)!);
        Tap(window.viewNode.confirmBtn);

        Assert.Equal([given], heard);
    }

    [Fact]
    public void Nothing_is_given_while_picks_are_missing_and_closing_gives_up_the_claim()
    {
        var window = Claim(2);
        Main.instantiateReward([], _ => heard.Add("second"), () => heard.Add("refused"));
        Tap(window.viewNode.rewardList.GetItem(0)!);
        Tap(window.viewNode.rewardList.GetItem(0)!);
        Frames(2);
        Tap(window.viewNode.selectedList.GetItem(0)!);
        Tap(window.viewNode.confirmBtn);
        Press(Key.Escape);
        Assert.Equal((window, 1), (Top, window.viewNode.isEmpty.SelectedIndex));

        Tap(window.viewNode.closeButton);
        Assert.Equal(["refused", "back"], heard);
    }

    [Fact]
    public void A_choice_that_was_closed_with_all_windows_is_forgotten_and_does_not_block_the_next()
    {
        using var closed = new ClosedWindows();
        Claim(1);
        Popups.HideAllWindow();
        Play(1);
        Assert.Equal("", closed.Kept());
        Claim(1).CloseBtnEvent();
        Assert.Equal(["back"], heard);
    }

    [Fact]
    public void A_kept_choice_is_saved_with_all_of_its_picks()
    {
        var bucket = Hub.bucketDataRoot.getData(Weapons)!;
        Hub.setBucketReward(bucket, "vip3", [Candidates[1], Candidates[1]]);
        var loaded = new BucketData();
        loaded.reloadByData(JsonParse.DeserializeObject(JsonParse.SerializeObject(bucket.toCacheData())), bucket.config);

        Assert.Equal([(Candidates[1].rewardId, 2.0)], loaded.getReward("vip3")!.Select(static one => (one.rewardId, one.count)));
    }

    private BucketWindow Claim(int count)
    {
        Main.instantiateReward(
            [new SimpleRewardConfig(SimpleRewardType.Bucket, Weapons, count)],
            list => heard.Add(
                string.Join(' ', list.Select(one => Candidates.rewardList.FindIndex(other => other.rewardId == one.rewardId)))),
            () => heard.Add("back"));
        return Open<BucketWindow>();
    }
}
