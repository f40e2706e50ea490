namespace Game.Tests;

/// <summary>What other tests rely on without looking.</summary>
public sealed class DriverTests : GameTest
{
    [Fact]
    public void An_error_fails_the_test_unless_it_is_expected()
    {
        Log.Error("spilt tea");
        Assert.Contains("spilt tea", Assert.ThrowsAny<Exception>(FailIfAny).Message);

        Log.Error("spilt tea");
        ExpectError("tea");
        FailIfAny();
    }

    [Fact]
    public void A_player_comes_back_later_to_what_he_had()
    {
        EnterAs(SamplePlayer.Mid);
        Give("gem", 123);
        Open(new SettingWindow());
        Press(Key.Escape);
        PlayUntil(() => IsOnMainScreen);
        var (gems, left) = (Hub.resourceCount(Resource.Gem), NTPManager.Instance.time);

        ComeBack(after: TimeSpan.FromDays(1));

        Assert.Equal(gems, Hub.resourceCount(Resource.Gem));
        Assert.InRange(NTPManager.Instance.time - left, 86_400, 86_410);
    }
}
