/*
 * Checks how the battle camera turns world places into screen places, follows a hero, keeps to its
 * room and reports its updates. The constructor makes the one rig that the tests share with
 * BattleCameraRig.Create. Hero puts an object into the scene and makes the rig follow it; Frames
 * then lets the camera move, and its position is compared.
 */
using System.Numerics;
using Engine.Collision;
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.Tests.Drawing;

public sealed class CameraTests : EngineTest
{
    private readonly BattleCameraRig rig;

    public CameraTests()
    {
        rig = BattleCameraRig.Create();
        rig.Page = 1;
    }

    [Fact]
    public void Points_go_to_the_screen_and_back()
    {
        // Half a view from the origin, which puts (0, 0) in the lower left corner of the screen. A
        // unit is 100 pixels: (15, 26.68) falls on (1500, 2668).
        rig.Camera.Transform.Position = new Vector2(7.5f, 13.34f);

        Assert.Equal(new Vector2(0, 0), Rounded(rig.Camera.WorldToScreen(new Vector2(0, 0))));
        Assert.Equal(new Vector2(1500, 2668), Rounded(rig.Camera.WorldToScreen(new Vector2(15, 26.68f))));
        Assert.Equal(new Vector2(1.5f, 20), Rounded(rig.Camera.ScreenToWorld(new Vector2(150, 2000))));
    }

    [Fact]
    public void There_is_one_rig_at_a_time()
    {
        Assert.Same(rig, BattleCameraRig.Create());
        // Create hands out the living rig again; only after its owner is destroyed does it make a
        // new one.
        rig.Owner.DestroyNow();
        Assert.NotSame(rig, BattleCameraRig.Create());
    }

    [Fact]
    public void Follows_sideways_and_stands_on_the_ground()
    {
        var hero = Hero(10, 2);
        Frames(1);
        Assert.Equal(new Vector2(10, 5.84f), Rounded(rig.Camera.Transform.Position)); // the first look at somebody is no journey

        hero.Position = new Vector2(20, 3);
        Frames(3);
        // After three frames the camera is still on its way from 10 to 20: it glides and doesn't
        // jump.
        Assert.InRange(rig.Camera.Transform.Position.X, 13, 19);
        Frames(27);
        // The hero's height went from 2 to 3, yet the camera stays at 5.84.
        Assert.Equal(new Vector2(20, 5.84f), Rounded(rig.Camera.Transform.Position));
    }

    [Fact]
    public void Stays_within_the_room()
    {
        var room = new SceneObject("room").Add<PolygonCollider>();
        // The room is 36.5 wide and half a view is 7.5, so the camera's x stays between 7.5 and
        // 29. The height is too great to matter here.
        room.SetPoints(new(0, -1357.5f), new(0, 4042.5f), new(36.5f, 4042.5f), new(36.5f, -1357.5f));
        rig.BattleCamera.Get<CameraConfiner>()!.Shape = room;
        var hero = Hero(2, 0);
        Frames(1);
        Assert.Equal(7.5f, rig.Camera.Transform.Position.X, 3);

        hero.Position = new Vector2(35, 0);
        Frames(60);
        Assert.Equal(29, rig.Camera.Transform.Position.X, 3);
    }

    [Fact]
    public void Rises_with_a_jump_when_the_zones_are_small()
    {
        var hero = Hero(10, 5.84f);
        Frames(1);
        // 0.2 of the view's height of 26.68 is 5.336, so the hero may be 2.668 above or below the
        // middle. A jump of 2.6 stays within that.
        rig.BattleCamera.DeadZoneHeight = rig.BattleCamera.SoftZoneHeight = 0.2f;
        hero.Position = new Vector2(10, 5.84f + 2.6f);
        Frames(30);
        Assert.Equal(5.84f, rig.Camera.Transform.Position.Y, 2);

        hero.Position = new Vector2(10, 5.84f + 6);
        Frames(1);
        // At 6 above, the camera follows in a single frame, just far enough to have the hero on
        // the zone's edge.
        Assert.Equal(5.84f + 6 - 2.668f, rig.Camera.Transform.Position.Y, 2);
    }

    [Fact]
    public void Tells_of_every_move_also_while_paused()
    {
        var calls = "";
        Action second = () => calls += "b";
        Action late = () => calls += "c";
        // Assigned null first because the lambda takes itself off the event.
        Action first = null!;
        first = () =>
        {
            calls += "a";
            rig.Updated -= first;
            rig.Updated -= second;
            rig.Updated += late;
        };
        rig.Updated += first;
        rig.Updated += second;

        Time.Scale = 0;
        Frames(2);
        // In the first frame, b is skipped as it was removed before its turn, and c waits for the
        // second frame. Time.Scale = 0 holds up neither.
        Assert.Equal("ac", calls);
    }

    /// <summary>
    /// Heights over 100 are screen pixels and lose their decimals. Adding 0f turns a rounded -0
    /// into 0.
    /// </summary>
    private static Vector2 Rounded(Vector2 point) =>
        new(MathF.Round(point.X, 1) + 0f, point.Y > 100 ? MathF.Round(point.Y) : MathF.Round(point.Y, 2) + 0f);

    private Transform Hero(float x, float y)
    {
        var hero = new SceneObject("hero").Transform;
        hero.Position = new Vector2(x, y);
        rig.Follow = hero;
        return hero;
    }

    [Fact]
    public void Stands_still_while_the_battle_shakes()
    {
        var battle = new SceneObject("battle").Transform;
        Physics.Space = battle;
        Hero(10, 0).SetParent(battle);
        Frames(1);
        // The hero moves along with his parent to 10.35, but the camera is expected to stay at 10,
        // as Physics.Space is the battle.
        battle.Position = new Vector2(0.35f, 0.35f);
        Frames(1);

        Assert.Equal(10, rig.Camera.Transform.Position.X, 4);
    }
}
