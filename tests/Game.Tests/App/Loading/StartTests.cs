using Game.App;

namespace Game.Tests.App;

public sealed class StartTests : GameTest
{
    [Fact]
    public void The_first_picture_does_not_wait_for_the_server()
    {
        var isAsked = false;
        StartController.Register(() =>
        {
            isAsked = true;
            return new PendingResult<ServerStart>();
        });
        SceneLoader.Load(nameof(SceneName.Start));
        Frames(1);
        Assert.False(isAsked);
        Frames(1);
        Assert.True(isAsked);
    }
}
