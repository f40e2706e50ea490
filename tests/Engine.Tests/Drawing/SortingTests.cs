/*
 * Checks which of several overlapping things is seen on top. The layer counts first, then the
 * order, then the height, where the lower one covers the higher, and at last the age. A
 * SortingGroup is ranked as one thing, with its members sorted among themselves. Most tests stack
 * coloured squares and compare the letters that BattleView reads; some also look into DrawLists or
 * draw an object outside the battle.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.Tests.Drawing;

public sealed class SortingTests : IDisposable
{
    private static readonly Color Red = new(1, 0, 0);
    private static readonly Color Green = new(0, 1, 0);
    private static readonly Color Blue = new(0, 0, 1);

    private readonly BattleView view = new();

    public void Dispose() => view.Dispose();

    [Theory]
    [InlineData("Unit", 0, 1f, "Unit", 0, -1f, "G")] // who stands lower covers who stands behind
    [InlineData("Unit", 0, -1f, "Unit", 0, 1f, "R")]
    [InlineData("Unit", 1, 1f, "Unit", 0, -1f, "R")] // the order counts before the height
    [InlineData("Unit", -2, 0f, "Unit", -1, 0f, "G")]
    [InlineData("Bullet", -5, 1f, "Unit", 1000, -1f, "R")] // the layer before the order
    [InlineData("0", 9, 0f, "Background", 0, 0f, "G")] // an unknown layer lies behind everything
    [InlineData("Unit", 0, 0f, "Unit", 0, 0f, "G")] // at last, the later one
    public void Things_cover_each_other(string layer, int order, float y, string otherLayer, int otherOrder, float otherY, string seen)
    {
        // At a size of 4 both squares cover (0, 0) even when moved up or down by 1, so the letter
        // names the one on top.
        Place(BattleView.Square(Red, 0, y, 4), layer, order);
        Place(BattleView.Square(Green, 0, otherY, 4), otherLayer, otherOrder);

        Assert.Equal(seen, view.Look((0, 0)));
    }

    [Fact]
    public void Order_follows_what_moves_between_frames()
    {
        var red = BattleView.Square(Red, 0, 1, 4);
        var green = BattleView.Square(Green, 0, 0, 4);
        Assert.Equal("G", view.Look((0, 0)));

        // The view has drawn already, so the move must change an existing order.
        red.Transform.Position = new Vector2(0, -1);
        Assert.Equal("R", view.Look((0, 0)));

        red.Enabled = false;
        Assert.Equal("G", view.Look((0, 0)));

        red.Enabled = true;
        // Red, back at height -1, would cover green at 0, but the order counts before the height.
        green.SortingOrder = 1;
        Assert.Equal("G", view.Look((0, 0)));

        green.Owner.DestroyNow();
        Assert.Equal("R", view.Look((0, 0)));
    }

    [Fact]
    public void Many_new_things_are_sorted_at_once()
    {
        // 7919 and 300 have no common divisor, so each order from 0 to 299 comes up exactly once,
        // well shuffled.
        for (var i = 0; i < 300; i++)
            Place(BattleView.Square(i == 137 ? Blue : Red, 0, 0, 2), "Unit", i * 7919 % 300);
        Place(BattleView.Square(Green, 0, 0, 1), "Unit", 300);

        // (0.8, 0) is outside the green square, which reaches to 0.5, but inside the others, which
        // reach to 1. Replace lets a blue one pass for red.
        Assert.Equal("GR", view.Look((0, 0), (0.8f, 0)).Replace('B', 'R'));
        // Another draw without any change must leave the list in order.
        view.Look((0, 0));
        var orders = new List<int>();
        foreach (var item in DrawLists.Scene.Items)
            orders.Add(item.Thing.SortingOrder);
        // The list runs from the bottom up: what is drawn last lies on top.
        Assert.Equal(Enumerable.Range(0, 301), orders);
    }

    [Fact]
    public void Group_stays_together()
    {
        // The fighter behind wears a red hat of the highest order. It must not shine through the one in front.
        var behind = new SceneObject("behind");
        behind.Transform.Position = new Vector2(0, 1);
        // Its place in the group is -1, which puts it at (0, 0) of the world, reaching out to 2.
        // Without a group its order of 100 beats the green square.
        BattleView.Square(Red, 0, -1, 4, behind).SortingOrder = 100;
        var before = BattleView.Square(Green, 0, 0, 2);
        Assert.Equal("RR", view.Look((0, 0), (1.5f, 0)));

        var group = behind.Add<SortingGroup>();
        // Now the group's own order of 0 and its height of 1 count, so it lies behind green. At
        // 1.5 there is no green, and red shows.
        Assert.Equal("GR", view.Look((0, 0), (1.5f, 0)));

        group.SortingOrder = 1;
        Assert.Equal("RR", view.Look((0, 0), (1.5f, 0)));

        group.SortingOrder = 0;
        // With the group switched off, its members are ranked one by one again, and the 100 wins.
        group.Enabled = false;
        Assert.Equal("RR", view.Look((0, 0), (1.5f, 0)));

        group.Enabled = true;
        // Green keeps its place but is now sorted within the group, where its 0 lies below 100.
        before.Transform.SetParent(behind.Transform, keepWorld: true);
        Assert.Equal("RR", view.Look((0, 0), (1.5f, 0)));
    }

    [Fact]
    public void Group_drawn_aside_stays_where_it_is()
    {
        BattleView.Square(Green, 0, 0, 2);
        var fighter = new SceneObject("fighter");
        BattleView.Square(Red, 0, 0, 2, fighter);
        var group = fighter.Add<SortingGroup>();
        // Red is drawn from 0.5 to 2.5 and ranked by the moved height: 0.5 is behind green at 0,
        // -0.5 in front of it. Both cover x = 0.8.
        group.DrawnAside = new Vector2(1.5f, 0.5f);
        Assert.Equal("GR", view.Look((0.8f, 0), (2, 0)));

        group.DrawnAside = new Vector2(1.5f, -0.5f); // now it stands in front
        Assert.Equal("RR", view.Look((0.8f, 0), (2, 0)));
        // Only the drawing moved; the object is still where it was.
        Assert.Equal(Vector2.Zero, fighter.Transform.Position);
    }

    [Fact]
    public void Spawned_in_the_frame_is_seen_in_the_frame()
    {
        new SceneObject("spawner").Add<Spawner>();
        // The square is made during this frame, and no other frame runs before the drawing.
        GameLoop.Frame(Time.FixedStep);

        Assert.Equal("B", view.Look((0, 0)));
    }

    [Fact]
    public void Camera_sees_its_layers_only()
    {
        BattleView.Square(Red).Owner.Layer = 5;
        // All bits are set but the fifth, the layer of the square.
        view.Camera.LayerMask = ~(1u << 5);

        Assert.Equal("-", view.Look((0, 0)));
    }

    [Fact]
    public void Screens_show_objects_apart_from_the_battle()
    {
        var figure = new SceneObject("figure");
        BattleView.Square(Green, 0, 20, 40, figure); // stands 40 high on the object's place
        BattleView.Square(Blue, 0, 10, 10, figure).SortingOrder = 1;
        using var shown = new SceneObjectView(figure);

        // While a SceneObjectView holds the figure, the battle's camera doesn't draw it.
        Assert.Equal("--", view.Look((0, 0), (0, 10)));

        // The figure is drawn by hand and not by GameLoop.Draw, so the lists are brought up to
        // date first.
        DrawLists.Refresh();
        var target = view.Canvas.Target;
        // Restore brings back the view's own scale after the figure is drawn.
        target.Save();
        target.Translate(750, 1334); // the middle of the screen, which is (0, 0) of the world
        target.Scale(10);
        shown.Draw(view.Canvas);
        target.Restore();

        // Read, not Look, which would clear the figure away. It is drawn at 10 pixels a unit
        // against the world's 100, so (0, 1) shows its height of 10, the middle of the blue
        // square.
        Assert.Equal("GBG-", view.Read((0, 3), (0, 1), (1.5f, 1), (0, -0.2f)));
    }

    private static void Place(SpriteRenderer renderer, string layer, int order)
    {
        renderer.SortingLayer = layer;
        renderer.SortingOrder = order;
    }

    private sealed class Spawner : Component
    {
        protected override void OnFrame() => BattleView.Square(Blue);
    }
}
