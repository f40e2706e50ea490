/*
 * Checks the actions that shake, move, fade and remove scene nodes, and above all the state a node
 * is left in when an action ends, is replaced or is stopped. The constructor puts one node into a
 * fresh scene; tests start actions on it and step through frames of a sixtieth of a second.
 */
namespace Game.Tests.UI;

public sealed class NodeActionTests : GameTest
{
    private CCNode Scene { get; }

    private readonly CCNode node;

    public NodeActionTests()
    {
        Scene = MakeNodeScene();
        Scene.addChild(node = CCNode.node());
    }

    [Fact]
    public void A_shake_jumps_about_its_place_and_ends_there()
    {
        var places = new List<float>();
        node.onPositionChangedAdd(() => places.Add(node.x));
        // The node stands at zero, but the shake jumps about the place passed in and leaves the
        // node there.
        INodeAction.runHurtWeakShakeAction(node, new Vector2(1, 2));
        Frames(12);
        // Repeated values are dropped, so the list shows the order of the jumps and not how many
        // frames each lasts.
        Assert.Equal([1, 1.2f, 0.92f, 1.05f, 1], places.Where((x, i) => i == 0 || x != places[i - 1]));
        Assert.Equal(new Vector2(1, 2), node.xy);
        Assert.Null(INodeAction.getActionByTag(node, CommonDefine.ShakeAnimate));
    }

    [Fact]
    public void However_a_shake_ends_the_node_lies_on_its_place()
    {
        INodeAction.runMuleShakeAction(node, new Vector2(1, 2));
        Frames(5);
        Assert.NotEqual(2, node.y);
        INodeAction.runDeadWeakShakeAction(node); // ends the first and begins at its own place
        Assert.Equal(Vector2.Zero, node.xy);
        Frames(4);
        Assert.NotEqual(0, node.x);
        // Stopping a shake halfway must put the node back, or it would stay displaced.
        INodeAction.stopAllActions(node);
        Assert.Equal(Vector2.Zero, node.xy);
    }

    [Fact]
    public void Fading_goes_on_while_the_game_is_paused_and_everything_else_waits()
    {
        var called = false;
        var moved = CCNode.node();
        Time.Scale = 0;
        INodeAction.fadeOut(node, 0.5f);
        INodeAction.moveBy(moved, new Vector2(3, 4), 0.5f);
        INodeAction.runCallbackByDuration(node, 0.1f, () => called = true);
        moved.xy = new Vector2(1, 1); // the end stays where it was when the move was made
        // At 32 frames the half-second fade and the move are both over although game time stands
        // still; just the callback, due after 0.1 seconds, is still waiting.
        Frames(32);
        Assert.Equal((0f, new Vector2(3, 4), false), (node.alpha, moved.xy, called));

        Time.Scale = 1;
        Frames(8);
        Assert.True(called);
    }

    [Fact]
    public void A_node_that_fades_out_goes_after_twice_the_time()
    {
        INodeAction.runRemoveActionByFadeOut(node, 0.5f);
        // After half a second the node is invisible but still a child; it leaves the scene once a
        // full second has passed.
        Frames(32);
        Assert.Equal((0f, 1), (node.alpha, Scene.childrenCount));
        Frames(30);
        Assert.Equal(0, Scene.childrenCount);
    }

    [Fact]
    public void Stopped_actions_do_nothing_more_and_finished_ones_do_all()
    {
        INodeAction.runRemoveAction(node, 0.1f);
        // Stopping all actions cancels the pending removal instead of carrying it out.
        INodeAction.stopAllActions(node);
        Frames(10);
        Assert.Equal(1, Scene.childrenCount);

        INodeAction.moveXTo(node, 5, 1).Tag = "way";
        INodeAction.moveYTo(node, 5, 1).Tag = "other";
        Frames(2);
        // Unlike the removal above, an action stopped by its tag jumps to its end, so x is 5 after
        // two frames, while the move with the other tag has barely begun.
        INodeAction.stopActionByTag(node, "way");
        Assert.Equal(5, node.x);
        Assert.InRange(node.y, 0.01f, 1);
    }
}
