/*
 * Checks the helpers that move, shake, scale, recolour and convert elements of the user interface.
 * The constructor sets up a node scene and a box on the root; tests start an action, advance a
 * counted number of frames and compare the state. Frame counts sit just before or after an
 * action's end, at 60 frames to the second, so changing a duration means changing them as well.
 */
using SkiaSharp;

namespace Game.Tests.UI;

public sealed class UIActionTests : GameTest
{
    private CCNode Scene { get; }

    private readonly Graph box;

    public UIActionTests()
    {
        Scene = MakeNodeScene();
        box = Place(new Graph());
    }

    [Fact]
    public void Screens_go_on_while_the_battle_stands()
    {
        // Stops game time. The delayed calls must still run, while the shake has to wait until the
        // scale is 1 again.
        Time.Scale = 0;
        var called = 0;
        UIAction.runDelayAction(box, 2, () => called++);
        var calledOff = UIAction.runDelayAction(box, 1, () => called += 10);
        UIAction.runHurtWeakShakeAction(box, new Vector2(7, 7));
        Frames(118);
        // This call was due after one second and has already added its 10, so stopping it now
        // changes nothing. The two-second call is still to come after 118 frames and makes it 11.
        calledOff.Stop();
        Assert.Equal((10, new Vector2(7, 7)), (called, box.Position));
        Frames(4);
        Assert.Equal(11, called);
        Time.Scale = 1;
        Frames(3);
        // The first jump of the shake, 0.2 to the right, appears once game time runs; 20 frames
        // later the box is back in its place.
        Assert.Equal(new Vector2(7.2f, 7), box.Position);
        Frames(20);
        Assert.Equal(new Vector2(7, 7), box.Position);
    }

    [Fact]
    public void Nothing_goes_on_with_an_element_that_was_taken_down()
    {
        var called = false;
        UIAction.runDelayAction(box, 0.5f, () => called = true);
        // removeCallBack returns a delegate, which is called at once and disposes the box; the
        // pending delay must go with it.
        UIAction.removeCallBack(box)();
        Frames(60);
        Assert.Equal((false, true, 0), (called, box.IsDisposed, Living.Count().Tweens));
    }

    [Fact]
    public void Stopping_a_component_stops_its_children_but_not_theirs()
    {
        var (outer, inner, leaf) = (Place(new UIComponent()), new UIComponent(), new Graph());
        outer.AddChild(inner);
        inner.AddChild(leaf);
        // All three set out for 100 in 30 frames. The stop after two frames catches outer and its
        // child inner, but leaf, one level deeper, arrives.
        foreach (var each in (UIObject[])[outer, inner, leaf])
            UITweenConvert.moveXTo(each, 100, 0.5f);
        Frames(2);
        UIAction.stopAllChildActions(outer);
        Frames(60);
        Assert.True(outer.X < 50 && inner.X < 50);
        Assert.Equal(100, leaf.X);
    }

    /// <summary>Measured points of the usual curve, and straight between them.</summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0, 0)]
    [InlineData(0.08225, 0.028)]
    [InlineData(0.1, 0.0426)]
    [InlineData(0.5, 0.5)]
    [InlineData(0.612, 0.648)]
    [InlineData(0.9, 0.9574)]
    [InlineData(1, 1)]
    [InlineData(3, 1)]
    public void The_curve_leads_from_0_to_1(float percent, float way) =>
        Assert.Equal(way, new CurveEase(0.25f, 0, 0.75f, 1).GetCurvePercent(percent), 0.0005f);

    [Fact]
    public void A_new_count_takes_the_place_of_the_old_one()
    {
        var label = Place(new TextField());
        UIAction.scrollNumberTo(label, 0, 1000, 1);
        Frames(30);
        // Starts at 500 while the first count is still running. Two frames later the text must be
        // near 500, and after 72 frames it rests on 600.
        UIAction.scrollNumberTo(label, 500, 600, 1);
        Frames(2);
        Assert.InRange(int.Parse(label.Text), 500, 510);
        Frames(70);
        Assert.Equal("600", label.Text);
    }

    /// <summary>
    /// Zero jumps still makes one arc.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    public void A_jump_lands_where_it_should(int numJumps, int arcs)
    {
        box.Position = new Vector2(100, 500);
        UIAction.jumpTo(box, new Vector2(400, 560), -200, numJumps, 1);
        List<float> heights = [];
        // The move takes 60 frames. Two more are recorded so that heights[i + 1] exists for i =
        // 60.
        for (var i = 0; i < 62; i++)
        {
            Frames(1);
            heights.Add(box.Y);
        }

        // Y grows downwards, so the top of an arc is a local minimum. With < on the left and <= on
        // the right, a top that spans two equal frames is counted once.
        Assert.Equal(arcs, Enumerable.Range(1, 60).Count(i => heights[i] < heights[i - 1] && heights[i] <= heights[i + 1]));
        // The highest possible point is 500 - 200 = 300; the slack allows for the end lying lower,
        // at 560, and for tops that fall between frames.
        Assert.InRange(heights.Min(), 300, 345);
        Assert.Equal(new Vector2(400, 560), box.Position);

        // Stopping with complete puts the box at its target without a frame being run.
        UIAction.jumpTo(box, Vector2.Zero, -200, 2, 1).Stop(complete: true);
        Assert.Equal(Vector2.Zero, box.Position);
    }

    [Fact]
    public void Menus_pop_up_and_end()
    {
        // The menu is at scale zero at once and at full size within 14 frames; hiding it also
        // disposes it.
        UIAction.showMenu(box);
        Assert.Equal(Vector2.Zero, box.Scale);
        Frames(14);
        Assert.Equal(Vector2.One, box.Scale);
        UIAction.hideMenu(box);
        Frames(8);
        Assert.True(box.IsDisposed);
    }

    [Fact]
    public void An_icon_can_be_made_darker_and_lighter()
    {
        var cell = Place(new UIComponent());
        var icon = new Graph { Name = "icon" };
        icon.DrawRect(10, 10, 0, default, new Color(0.4f, 0.2f, 0));
        cell.AddChild(icon);
        UIChild.adjustIconBrightness(cell, 0.5f);
        // Brightness is added to each channel: 0.5 adds 127.5, so 102, 51 and 0 become 230, 179
        // and 128.
        Assert.Equal((230, 179, 128), Seen());
        // Taking away 255 stops at 0. The original colours return with brightness 0, so
        // adjustments do not build up on one another.
        UIChild.adjustIconBrightness(cell, -1);
        Assert.Equal((0, 0, 0), Seen());
        UIChild.adjustIconBrightness(cell, 0);
        Assert.Equal((102, 51, 0), Seen());

        // Draws the whole root into a small bitmap and reads one pixel inside the icon, which lies
        // in the root's top left corner.
        static (int, int, int) Seen()
        {
            using var bitmap = new SKBitmap(10, 10);
            using var canvas = new SKCanvas(bitmap);
            UIRoot.Instance.Draw(new Canvas(canvas));
            var pixel = bitmap.GetPixel(5, 5);
            return (pixel.Red, pixel.Green, pixel.Blue);
        }
    }

    [Fact]
    public void Points_lead_from_the_field_to_the_screen_and_back()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector2(20, 5);
        UIAction.battleCamera = camera;
        var (node, button) = (CCNode.node(), Place(new UIComponent()));
        button.Position = new Vector2(300, 400);
        button.Scale = new Vector2(2);
        node.xy = new Vector2(20, 5); // in the middle of the screen
        var seen = UIAction.transformPoint(node, Vector2.Zero, button);
        // The node is seen at (750, 1334). Less the button's position and divided by its scale of
        // 2, that is (225, 467) inside the button.
        Assert.True(Vector2.Distance(new Vector2((750 - 300) / 2, (1334 - 400) / 2), seen) < 0.001f);
        Assert.True(UIAction.transformPoint(button, seen, node).Length() < 0.001f);
        // Screen positions count from the bottom, so y = 0 becomes the root's full height of 2668.
        Assert.Equal(new Vector2(0, 2668), UIConvert.convertScreenPosToNodeSpace(UIRoot.Instance, 0, 0));
        // The camera is static and would otherwise remain set for later tests.
        UIAction.battleCamera = null;
    }

    [Fact]
    public void Nodes_know_what_all_they_stand_on_comes_to()
    {
        var (below, above) = (CCNode.node(), CCNode.node());
        Scene.addChild(below);
        below.addChild(above);
        (below.scale, above.scale) = (0.5f, 2);
        (below.rotation, above.rotation) = (20, 10);
        // Scales multiply, 0.5 * 2 = 1, and rotations add, 20 + 10 = 30; no node at all gives the
        // neutral 1 and 0.
        Assert.Equal((1f, 30f), (INodeConvert.globalScale(above), INodeConvert.globalRotation(above)));
        Assert.Equal((1f, 0f), (INodeConvert.globalScale(null), INodeConvert.globalRotation(null)));
    }

    [Fact]
    public void A_screen_can_be_written_down()
    {
        var outer = Place(new UIComponent());
        outer.Position = new Vector2(10, 20);
        outer.AddChild(new Graph { Name = "first", Position = new Vector2(2, 3) });
        outer.AddChild(new UIComponent { Name = "second", Position = new Vector2(5, 5) });
        ((UIComponent)outer.GetChild("second")!)
            .AddChild(new Graph { Name = "inner", Position = new Vector2(1, 1), Size = new Vector2(4, 2) });
        var data = new UIToCCNodeInstanceData();
        UIToCCNodeObject.GetInstanceData(outer, data, outer);
        // zOrder counts the children from 1, and positions are relative to outer, whose own (10,
        // 20) does not appear.
        Assert.Equal([("first", 1, new Vector2(2, 3)), ("second", 2, new Vector2(5, 5))], data.children.Select(child => (child.name, child.zOrder, child.pos)));
        var inner = data.children[1].children.Single();
        // A grandchild's position is also measured from outer: (5, 5) + (1, 1) = (6, 6).
        Assert.Equal((new Vector2(6, 6), new Vector2(4, 2)), (inner.pos, inner.size));
        // Node positions count y upwards from the bottom, so 3 from the top becomes 26.68 - 3.
        Assert.Equal(new Vector2(2, 26.68f - 3), data.children[0].CCNodePos);
    }

    private static T Place<T>(T element) where T : UIObject
    {
        UIRoot.Instance.AddChild(element);
        return element;
    }
}
