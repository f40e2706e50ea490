/*
 * Adds one of each named resource except experience to a mid-game save and expects that no error
 * is logged.
 */
namespace Game.Tests.Meta;

public sealed class ResourceContentTests : GameTest
{
    [Fact]
    public void Every_resource_that_a_reward_can_name_is_counted()
    {
        var hub = SamplePlayer.Mid.LoadHub();
        foreach (var id in Resource.Keys.Keys.Where(static id => id != Resource.Exp)) // rewards never give experience
            hub.addResource(id, 1);

        Assert.Equal([], TakeErrors());
    }
}
