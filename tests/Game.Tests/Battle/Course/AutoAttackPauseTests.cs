namespace Game.Tests.Battle;

public sealed class AutoAttackPauseTests : BattleTest
{
    public AutoAttackPauseTests() => SetUpField();

    [Fact]
    public void The_game_stands_while_the_player_is_elsewhere_and_a_moment_longer()
    {
        var pause = new AutoAttackPauseObject { mainNode = Main };
        pause.start();
        pause.pause("tab", true);
        pause.pause("windowBag", true);
        pause.pause("tab", false);
        Assert.Equal((1, 0), (Main.pauseCount, Time.Scale));

        pause.pause("windowBag", false);
        Frames(25);
        pause.pause("windowShop", true); // the next window opens before the game has gone on
        Frames(60);
        Assert.Equal((1, AutoAttackPauseStatus.Stay), (Main.pauseCount, pause.status));

        pause.pause("windowShop", false);
        Frames(29);
        Assert.Equal(1, Main.pauseCount);
        Frames(2);
        Assert.Equal((0, 1), (Main.pauseCount, Time.Scale));
        pause.stop();
    }
}
