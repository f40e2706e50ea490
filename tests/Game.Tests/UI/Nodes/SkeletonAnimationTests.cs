/*
 * Checks skeleton figures both as nodes in a scene and inside a Graph on the screen: playing,
 * timed removal and hiding, series, fading and reuse. Make and Show take figures of the same small
 * lantern skeleton and put them in their place. The frame counts in the tests follow from its
 * animation lengths, at about 60 frames a second. Ended figures go back to be used again, which is
 * why several tests look at a figure after its removal.
 */
namespace Game.Tests.UI;

public sealed class SkeletonAnimationTests : GameTest
{
    public SkeletonAnimationTests() => Scene = MakeNodeScene();

    private CCNode Scene { get; }

    /// <summary>
    /// "hold" lasts 0.4 seconds with an event at 0.1, and "fall" lasts 0.2. There is no "jump", so
    /// the tests use that name for an animation that can't be found.
    /// </summary>
    private const string Lantern = """
        {
          "bones": { "pole": { "at": [0, 100] } },
          "slots": [{ "name": "lamp", "on": "pole", "pictures": { "round": "round", "square": "square" } }],
          "animations": {
            "hold": { "pole": { "move": [[0, 100, 0], [0.4, 100, 0]] }, "events": [[0.1, "swing"]] },
            "fall": { "pole": { "turn": [[0.2, 90]] } }
          }
        }
        """;

    private readonly SkeletonData data = TestFigure.Read("lantern", Lantern);

    [Fact]
    public void A_figure_on_the_field_stands_and_hurries_with_the_battle()
    {
        var sa = Make();
        var swings = 0;
        sa.state.EventReached += (_, _, _) => swings++;
        Assert.Equal(0.4f, sa.setAnimation("hold", true));
        // The pole stands at (0, 100) and "hold" moves it by (100, 0). At 100 units to one of the
        // scene this gives (1, 1), with no frame run yet.
        Assert.Equal(new Vector2(1, 1), sa.getBonePosition(Scene, "pole"));
        // An unknown name yields a length of 0 and leaves the running animation alone.
        Assert.Equal(0, sa.setAnimation("jump", true));
        Assert.Equal("hold", sa.state.Track(0)!.Animation);
        Assert.Null(sa.setAnimationForTrack(0, "jump", false));

        Time.Scale = 0;
        Frames(30);
        Assert.Equal(0, swings);
        sa.ignoreTimeScale = true;
        // About 0.42 seconds pass the event at 0.1 once. The loop would bring the next one at 0.5.
        Frames(25);
        Assert.Equal(1, swings);
    }

    [Fact]
    public void A_play_ends_in_real_time_and_takes_the_figure_away()
    {
        var sa = Make();
        Time.Scale = 0;
        Assert.Equal(0.4f, sa.runRemoveActionByAnimationAsINode("hold"));
        // This must neither remove the figure at once nor stop the removal that is already
        // waiting.
        Assert.Equal(0, sa.runRemoveActionByAnimationAsINode("jump"));
        // The end at 0.4 seconds is frame 24, so the figure is still there after 23 frames and
        // gone after 26.
        Frames(23);
        Assert.Equal(1, Scene.childrenCount);
        Frames(3);
        Assert.Equal((0, false), (Scene.childrenCount, sa.go.Active));
        Assert.Null(sa.state.Track(0));
    }

    [Fact]
    public void A_new_play_ends_the_one_before()
    {
        var sa = Make();
        sa.runHideActionByAnimationAsINode("hold");
        Frames(5);
        // Waiting 0.1 and playing 0.2 puts the end at 0.3 seconds. After 8 frames, about 0.13, the
        // figure is seen; after 20, about 0.33, it is hidden.
        sa.runHideActionByAnimationAsINode("fall", 0.1f, true);
        Assert.False(sa.visible);
        Frames(8);
        Assert.Equal((true, "fall"), (sa.visible, sa.state.Track(0)!.Animation));
        Frames(12);
        Assert.False(sa.visible);
        sa.runHideActionByAnimationAsINode("hold");
        Assert.True(sa.visible);

        sa.runRemoveActionByAnimationAsINode("hold");
        Frames(1);
        Assert.Equal(0, sa.runRemoveActionByAnimationAsINode("fall")); // the first one's end has removed it
        Assert.Equal(0, Scene.childrenCount);
    }

    [Fact]
    public void A_series_plays_one_after_the_other_and_goes_on_with_the_last()
    {
        var sa = Make();
        sa.runSeriesAnimationAsINode(["fall", "jump", "hold"]);
        Assert.Equal("fall", sa.state.Track(0)!.Animation);
        // "fall" is over after 12 frames, the unknown name takes no time, and the last animation
        // loops.
        Frames(14);
        Assert.Equal(("hold", true), (sa.state.Track(0)!.Animation, sa.state.Track(0)!.Loop));
    }

    [Fact]
    public void Fading_of_node_and_figure_add_up_and_the_next_user_sees_neither()
    {
        var sa = Make();
        sa.alpha = 0.5f;
        sa.setAlpha(0.5f);
        // The node's 0.5 and the figure's own 0.5 are multiplied.
        Assert.Equal(0.25f, sa.state.Opacity);
        SkeletonAnimation_Init.updateSlot(sa, new SlotConfig { Slot = { ["lamp"] = "" } });
        Assert.Null(sa.state.FindSlot("lamp")!.Attachment);
        sa.enableSort = true;
        sa.zLayer = "Unit";
        sa.zOrder = 4;
        Assert.Equal(("Unit", 4), (sa.Get<SortingGroup>()!.SortingLayer, sa.Get<SortingGroup>()!.SortingOrder));

        sa.removeFromParent();
        // Going back must undo both opacities and the changed slot.
        Assert.Equal((1f, "round"), (sa.state.Opacity, sa.state.FindSlot("lamp")!.Attachment));
    }

    [Fact]
    public void On_a_screen_a_figure_belongs_to_its_graph()
    {
        var graph = new Graph();
        UIRoot.Instance.AddChild(graph);
        graph.SetPosition(300, 500);
        var sa = Show(graph);
        sa.setAnimation("hold", true);
        var place = sa.getBonePosition(UIRoot.Instance, "pole");
        // The pole is 100 to the right and 100 up from the graph's (300, 500), so x is 300 + 100
        // and y is 500 - 100.
        Assert.Equal((400, 400), (place.X, place.Y)); // as large as on the field, and y counts downwards

        // A graph holds one figure, so showing the next one sends the first back.
        var next = Show(graph);
        Assert.False(sa.go.Active);
        Assert.Same(next.go, ((SceneObjectView)graph.Native!).Target);
        next.runRemoveActionByAnimation("fall");
        Frames(14);
        Assert.True(graph.IsDisposed);
        Assert.False(next.go.Active);
        // Disposing of the graph gives the figure back instead of destroying it.
        Assert.False(next.go.Destroyed);
    }

    [Fact]
    public void A_thousand_figures_and_nodes_of_each_kind_leave_nothing_behind()
    {
        // The first round may create objects. Later rounds must manage with those, so the count is
        // taken after it.
        Round(); // fills the bins
        var before = Living.Count();
        for (var i = 0; i < 1000; i++)
            Round();
        Assert.Equal(before, Living.Count());
        Assert.Equal(0, Log.ErrorCount);

        void Round()
        {
            var graph = new Graph();
            UIRoot.Instance.AddChild(graph);
            Show(graph).runSeriesAnimation(["fall", "hold"]);
            Make().runSeriesAnimationAsINode(["fall", "hold"]);
            var bar = CCSprite.sprite(null, null);
            bar.createMask();
            INodeAction.runMuleShakeAction(bar);
            CCNode[] kinds =
            [
                bar, CCNode.node(), CCNodeColor.nodeColor(Color.Black, 1, 1), CCImage.image(null), CCLabelTTF.label("1", "serif", 12),
                CCSpriteGridNode.gridNode(), CCParticleSystem.paticle(null),
            ];
            foreach (var node in kinds)
            {
                node.addChild(CCNode.node());
                Scene.addChild(node);
                // The fade takes a second but the node goes after one frame, so it is removed in
                // the middle of an action.
                INodeAction.fadeOut(node, 1);
            }

            Frames(1);
            Scene.removeAllChildren();
            graph.Dispose();
            Frames(1);
        }
    }

    private SkeletonAnimation Make()
    {
        var sa = SkeletonAnimation_Init.getSkeletonAnimation(data, "lantern")!;
        Scene.addChild(sa);
        return sa;
    }

    private SkeletonAnimation Show(Graph graph) =>
        SkeletonAnimation_Init.Show(SkeletonAnimation_Init.getSkeletonAnimation(data, "lantern")!, graph, 1);
}
