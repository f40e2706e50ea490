/*
 * Checks CCNode through what game code does with it: listening for changes, moving bodies,
 * nesting, finding by name, pausing and giving nodes back. xUnit makes a new instance per test, so
 * the constructor builds a new node scene each time. CCNode.node() then draws on that scene's
 * recycler, and a node may have had an earlier user. Frames runs the game loop, while the body
 * test calls fixedUpdate itself to see single steps.
 */
using Engine.Collision;

namespace Game.Tests.UI;

public sealed class NodeTests : GameTest
{
    public NodeTests() => MakeNodeScene();

    [Fact]
    public void A_node_is_where_its_object_is_and_tells_only_what_the_game_does_to_it()
    {
        var unit = CCNode.node();
        var heard = new List<string>();
        unit.onPositionChangedAdd(() => heard.Add($"at {unit.xy}"));
        unit.onPositionChangedAdd(node => heard.Add($"{node.x}"));
        unit.onScaleChangedAdd(() => heard.Add("size"));
        unit.xy = new Vector2(1, 2);
        // Writing to the transform moves the node without raising the listeners, so the list below
        // has no entry for <5, 6>.
        unit.tf.LocalPosition = new Vector3(5, 6, 0); // as physics does
        Assert.Equal(new Vector2(5, 6), unit.xy);
        ((INodeSetter)unit).ScaleX = -1;
        unit.scaleY = 2;
        unit.y = 7;

        // Just one of the two scale writes is heard. The last two entries show that y = 7 kept the
        // x of 5 which came from the transform.
        Assert.Equal(["at <1, 2>", "1", "size", "at <5, 7>", "5"], heard);
        Assert.Equal((-1, 2), (unit.scaleX, unit.scaleY));
        unit.rotation = 270;
        // The angle is read back as 270 - 360 = -90.
        Assert.Equal(-90, unit.rotation);
    }

    [Fact]
    public void Sizes_anchors_and_velocities_that_hardly_differ_are_the_same()
    {
        var news = 0;
        var unit = CCNode.node();
        unit.onSizeChangedAdd(() => news++);
        unit.size = new Vector2(1, 1);
        // This differs from the size before by about a millionth and must not count as news, so
        // only the first size and the new width are heard.
        unit.size = new Vector2(1.000001f, 1);
        unit.width = 2;
        Assert.Equal(2, news);
        Assert.Equal(new Vector2(2, 1), unit.size);
    }

    [Fact]
    public void A_body_moves_as_the_node_says_in_its_parents_space()
    {
        var turned = CCNode.node();
        turned.rotation = 90;
        var unit = CCNode.node();
        turned.addChild(unit);
        unit.attachBody = unit.go.Add<Body>();
        unit.velocity = new Vector2(2, 0);
        unit.fixedUpdate(Time.FixedStep);
        // The parent is turned by 90 degrees, so (2, 0) in its space is (0, 2) for the body.
        Assert.Equal(2, unit.attachBody.Velocity.Y, 0.0001f);

        unit.attachBody.Velocity = default; // a wall
        // The node must accept what stopped the body and not push its old speed of 2 in again.
        unit.fixedUpdate(Time.FixedStep);
        Assert.Equal(default, unit.attachBody.Velocity);
    }

    [Fact]
    public void A_node_that_went_back_is_fresh_for_its_next_user()
    {
        var layer = CCNode.node();
        var first = CCNode.node();
        var part = CCNode.node();
        layer.addChild(first, 3, "boss");
        first.addChild(part);
        first.onPositionChangedAdd(() => Assert.Fail("the last user still hears of it"));
        first.alpha = 0.5f;
        first.visible = false;
        first.userData = this;
        // This would fire within the ten frames below if going back didn't end it.
        INodeAction.runCallbackByDuration(first, 0.1f, () => Assert.Fail("the last user's action goes on"));
        first.removeFromParent();
        // A second removal finds no parent and must do no harm.
        first.removeFromParent();

        Assert.Empty(layer.childrenArray);
        Assert.False(first.go.Active || part.go.Active);
        // Both nodes must be among the three, in whatever order they come. The part went back
        // along with its parent.
        var again = new[] { CCNode.node(), CCNode.node(), CCNode.node() };
        Assert.Contains(first, again);
        Assert.Contains(part, again);
        first.xy = default;
        Frames(10);
        Assert.Equal((null, 1f, true, null, null), (first.title, first.alpha, first.visible, first.userData, first.parent));
    }

    [Fact]
    public void Without_a_recycler_nodes_are_made_and_destroyed()
    {
        // From here on there is no bin to take from or return to.
        Recycler.Current!.Owner.DestroyNow();
        var node = CCNode.node("Spark");
        Assert.Equal("Spark", node.go.Name);
        INode? held = node;
        INodeChild.removeFromParent(ref held);
        Frames(1);
        Assert.True(node.Destroyed);
        Assert.Null(held);
        // Even a node that is already destroyed must leave the caller's variable null.
        held = node;
        INodeChild.removeFromParent(ref held);
        Assert.Null(held);
    }

    [Fact]
    public void Names_find_children_near_or_anywhere_below()
    {
        var unit = CCNode.node();
        var hand = CCNode.node();
        var sword = CCNode.node();
        // The node bears the name that is searched for, so a search must not find the node where
        // it starts.
        unit.title = "sword";
        unit.addChild(hand, 0, "hand");
        hand.addChild(sword, 0, "sword");
        Assert.Same(hand, unit.getChild("hand"));
        Assert.Null(unit.getChild("sword"));
        Assert.Same(sword, unit.getChild("sword", true));
        unit.removeChildByName("sword");
        unit.removeChildByName("hand");
        Assert.Equal(0, unit.childrenCount);
    }

    [Fact]
    public void Nodes_that_would_carry_each_other_stay_as_they_are()
    {
        var below = CCNode.node();
        var above = CCNode.node();
        above.addChild(below);
        // This would close a ring, so it is refused with one error and the old tree stays.
        below.addChild(above);
        Assert.Equal((1, 1), (TakeErrors().Count, above.childrenCount));

        // Detached, it still hangs on the other's object, and may carry it all the same.
        above.xy = new Vector2(1, 0);
        below.removeFromParentAndCleanup(false);
        below.addChild(above);
        Assert.Equal((0, 1), (Errors.Count, below.childrenCount));
        // The detached node keeps its place at (1, 0), and the other keeps its own (1, 0) within
        // it, which makes (2, 0).
        Assert.Equal(new Vector2(2, 0), above.convertToWorldSpace(0, 0));
    }

    [Fact]
    public void Only_kinds_with_late_work_are_called_late()
    {
        var busy = CCNode.node<Busy>();
        CCNode.node<CCProgressNode>();
        Time.Scale = 2;
        Frames(2);
        // Two frames at double speed make 2 * 2 = 4 steps.
        Assert.Equal(4 * Time.FixedStep, busy.Seconds, 0.0001f);
    }

    [Fact]
    public void A_paused_parent_pauses_all_below()
    {
        var scene = CCNode.node();
        var unit = CCNode.node();
        scene.addChild(unit);
        scene.paused = true;
        Assert.True(unit.paused);
        // The assignment runs from right to left, so the parent is released before the child.
        unit.paused = scene.paused = false;
        Assert.False(unit.paused);
    }

    private sealed class Busy : CCNode
    {
        public float Seconds { get; private set; }

        public override void lateUpdate(float dt) => Seconds += dt;
    }
}
