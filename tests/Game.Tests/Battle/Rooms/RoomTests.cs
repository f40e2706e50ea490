/*
 * Plays battles to see how the room's background moves between places and how scene objects take
 * turns in it. MakeChapter takes pairs of a first stage and the background shown from there on.
 * The tests bring the battle to a status with PlayTo or the room's node to one with PlayToPlace,
 * let time run with Play, and compare nodes they held from before. Scene objects enter through
 * Enter and are then driven directly.
 */
namespace Game.Tests.Battle;

public sealed class RoomTests : BattleTest
{
    public RoomTests() => SetUpBattle();

    /// <summary>
    /// Looked up at each use, so a test that stops one battle and starts another sees the room that
    /// is current.
    /// </summary>
    private Room Room => Fight.room!;

    private RoomNode Place => Room.roomNode!;

    [Fact]
    public void The_next_place_slides_in_from_above()
    {
        var arrived = new List<string>();
        StartAndFight(MakeChapter((0, 2), (2, 3)));
        Place.bgPrepareEvent += () => arrived.Add("called");
        Place.bgArrivedEvent += () => arrived.Add("arrived");
        Place.bgOverEvent += () => arrived.Add("over");
        Stage.IsOver = true;
        PlayTo(BattleStatus.WaveStart);
        var (old, next) = (Place.bgNode!, Place.nextBgNode!);
        // The next place waits exactly one height of the old one above it, so no gap shows during
        // the slide.
        Assert.Equal((2, 3, old.height), (old.bgId, next.bgId, next.y));
        Assert.True(old.height > 20);

        Play(1.5);
        // After the slide the next node has become the current one, and both it and the room's
        // node are back at zero, so offsets don't add up from place to place.
        Assert.Equal((next, null, Vector2.Zero, Vector2.Zero), (Place.bgNode, Place.nextBgNode, next.xy, Place.xy));
        PlayTo(BattleStatus.WaveStay);
        Assert.Equal(["called", "arrived", "over"], arrived);
        // Background 2 is no longer shown, so its package must have been released.
        Assert.False(UIPackages.IsLoaded("EducationBg2UI"));
    }

    [Fact]
    public void A_battle_that_ends_takes_the_slide_with_it()
    {
        StartAndFight(MakeChapter((0, 2), (2, 3)));
        Stage.IsOver = true;
        PlayTo(BattleStatus.WaveStart);
        // In the middle of the slide, which the test above finds finished after 1.5 seconds.
        Play(0.8);
        Fight.stopBattle();
        Start(MakeChapter((0, 4)));
        // Time enough for a leftover of the stopped slide to move or replace the new battle's
        // background, if there were one.
        Play(3);
        Assert.Equal((4, null, Vector2.Zero), (Place.bgNode!.bgId, Place.nextBgNode, Place.xy));
        Assert.False(UIPackages.IsLoaded("EducationBg3UI"));
    }

    [Fact]
    public void A_defeat_can_lead_back_to_the_place_before()
    {
        var road = MakeChapter((0, 2), (48, 3));
        // Stage 50 lies behind 48, so the battle begins on background 3. The defeat leads back to
        // 45, which is before 48 and therefore shows background 2.
        road.updateParams(50);
        StartAndFight(road);
        Assert.Equal(3, Place.bgNode!.bgId);
        Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
        Hero.triggerDeath();
        PlayTo(BattleStatus.WavePrepareGuide);
        Assert.Equal((45, 2), (Stage.currentStage, Place.bgNode!.bgId));
    }

    [Fact]
    public void The_hero_leaves_holes_in_the_floors_that_he_breaks_through()
    {
        StartAndFight(MakeChapter((0, 2), (10, 3), (20, 4)));
        Fight.enterBreakthroughPrepare();
        Main.mainData.doBreakthroughAction(25);
        PlayToPlace(RoomBgStatus.BreakthroughStay);
        // This is the node's own list, not a copy: the same variable shows 10 floors after the
        // second leap and none at the end.
        var floors = Place.breakthroughBgNodes;
        Assert.Equal([4, 3, 4, 3, 4], floors.Select(floor => floor.bgId));
        // Each floor begins where the one below it ends.
        Assert.Equal(floors[0].y + floors[0].height, floors[1].y, 3);

        var floor = floors[0];
        // The hero's position is measured outside the room's node, so the node's own offset is
        // added to the floor's.
        var line = Place.y + floor.y;
        // He comes from below the floor, is seen just above its lower edge and then passes it,
        // which leaves a hole at his x of 9. The cast gives the collection expression a type to
        // loop over.
        foreach (var height in (float[])[floor.minY - 1, floor.minY + 0.1f, 1, 2])
            floor.updateHeroBreakthrough(new Vector2(9, line + height));
        Assert.Equal((RoomBgNodeStatus.Over, new Vector2(9, 0)), (floor.status, floor.kengSprite!.xy));
        // Here he jumps from below to above in one step. The floor counts as passed, but no hole
        // is made.
        foreach (var height in (float[])[floor.minY - 1, 1])
            floors[1].updateHeroBreakthrough(new Vector2(9, Place.y + floors[1].y + height));
        Assert.Equal((RoomBgNodeStatus.Over, null), (floors[1].status, floors[1].kengSprite));

        // A second leap while he is still on his way adds floors.
        Main.mainData.doBreakthroughAction(30);
        Assert.Equal(10, floors.Count);
        // Kept now because the list is emptied when the breakthrough ends, and this floor must be
        // the one that remains.
        var top = floors[^1];
        // Enters the last phases by hand instead of waiting for the animation.
        Fight.enterBreakthroughAnimePrepare(1);
        Fight.enterBreakthroughAnimeOver();
        Fight.enterBreakthroughOver();
        Assert.Equal((top, Vector2.Zero, 0), (Place.bgNode, Place.xy, floors.Count));
    }

    [Fact]
    public void A_new_beginning_goes_down_through_all_places()
    {
        Chapter.updateParams(30);
        StartAndFight(MakeChapter((0, 2), (10, 3)));
        Main.mainData.reset(30);
        PlayToPlace(RoomBgStatus.Reset);
        Assert.Equal(5, Place.resetBgNodes.Count);
        // The last of the places is where the fall ends. It shows background 2, with which the
        // chapter begins at stage 0.
        var lowest = Place.resetBgNodes[^1];
        PlayToPlace(RoomBgStatus.Over);
        Assert.Equal((lowest, Vector2.Zero, 2), (Place.bgNode, Place.xy, lowest.bgId));
    }

    [Theory]
    [InlineData(0.15)]
    [InlineData(0.6)]
    [InlineData(1.3)]
    public void He_can_begin_anew_while_the_next_place_comes(double after)
    {
        Chapter.updateParams(1);
        StartAndFight(MakeChapter((0, 2), (2, 3)));
        Stage.IsOver = true;
        PlayTo(BattleStatus.WaveStart);
        Play(after);
        Main.mainData.reset(1);
        PlayToPlace(RoomBgStatus.Reset);
        var lowest = Place.resetBgNodes[^1];
        PlayToPlace(RoomBgStatus.Over);
        Assert.Equal((lowest, Vector2.Zero), (Place.bgNode, Place.xy));
    }

    [Fact]
    public void Only_the_most_important_scene_is_seen_and_ended_ones_come_back()
    {
        Start();
        var six = Enter("eft_bg_6", "RoomSceneObject6", RoomScenePriority.Room);
        var three = Enter("eft_bg_3", "RoomSceneObject3", RoomScenePriority.Weapon);
        // Weapon outranks Room, so the scene that came first is not given out while the other is
        // there.
        Assert.Equal((null, three), (Room.getSceneObject("eft_bg_6"), Room.getSceneObject("eft_bg_3")));
        Room.exitSceneObject(three);
        Play(0.9);
        // An ended scene stays in sight for a while: still there after 0.9 seconds, gone after
        // 1.1, when the waiting scene takes its place.
        Assert.True(three.visible);
        Play(0.2);
        Assert.Equal((six, null), (Room.getSceneObject("eft_bg_6"), Room.getSceneObject("eft_bg_3")));
        // The ended scene is found by its name, although another type is asked for. Both now have
        // the priority Room, and the one that entered last is seen.
        Assert.Same(three, Enter("eft_bg_3", "RoomSceneObject", RoomScenePriority.Room));
        Assert.True(three.visible && !six.visible);
    }

    [Fact]
    public void Stones_fall_only_while_the_scene_is_changed()
    {
        Start();
        var scene = (RoomSceneObject2)Enter("eft_bg_2", "RoomSceneObject2");
        Play(1);
        Assert.Equal(0, scene.StoneCount);
        scene.changeBg();
        // Equal bounds make the pause between stones fixed. The first falls within one frame, and
        // half a second holds 0.5 / 0.133, about 3.75 more pauses.
        scene.setStoneDelay(0.13333334f, 0.13333334f);
        Play(1 / 60f);
        Assert.Equal(1, scene.StoneCount);
        Play(0.5);
        Assert.InRange(scene.StoneCount, 3, 5);
        scene.changeBack();
        Assert.Equal((0, RoomSceneNodeStatus.Stay), (scene.StoneCount, scene.baseStatus));
    }

    [Fact]
    public void The_moon_waxes_and_sets_and_ripples_need_its_light()
    {
        Start();
        var scene = (RoomSceneObject3)Enter("eft_bg_3", "RoomSceneObject3");
        Play(0.6);
        Assert.Equal(0, scene.RippleCount);
        Play(3.2);
        Assert.True(scene.RippleCount > 0);
        scene.moonRate = 0.5f;
        Assert.Equal((new Vector2(6.5f), new Vector2(6.5f, -6.5f)), (scene.MoonMaskPlace, scene.ShadowMaskPlace));
        scene.moonRate = 1.5f;
        // A rate above 1 is kept as it is and moves the mask further.
        Assert.Equal((1.5f, new Vector2(9)), (scene.moonRate, scene.MoonMaskPlace));
        scene.changeBg();
        PlayUntil(() => scene.status == RoomSceneObject3MoonStatus.Over);
        scene.changeBack();
        Assert.Equal((RoomSceneObject3MoonStatus.Stay, 0f), (scene.status, scene.moonRate));
    }

    [Fact]
    public void Statues_live_for_a_while_and_turn_to_stone_again()
    {
        Start();
        var scene = (RoomSceneObject4)Enter("eft_bg_4", "RoomSceneObject4");
        scene.enterStoneHyper(1);
        var statue = scene.dianmuObj;
        Assert.Equal((RoomSceneObject4StoneStatus.Hyper, 1f), (statue.status, statue.saAlpha));
        scene.playDianmuAtkAni();
        // A strike during the living time does not change the statue's status.
        Assert.Equal(RoomSceneObject4StoneStatus.Hyper, statue.status);
        Play(1.05);
        // After its second the scene already counts as stone, while the statue itself still fades.
        Assert.Equal((RoomSceneObject4StoneStatus.Stone, RoomSceneObject4StoneStatus.HyperFade), (scene.stoneStatus, statue.status));
        Play(0.9);
        Assert.Equal((RoomSceneObject4StoneStatus.Stone, 0f, 1f), (statue.status, statue.saAlpha, statue.stoneSaAlpha));
        scene.playDianmuAtkAni();
        // Struck from stone, the statue fades after the blow and becomes stone again by itself.
        PlayUntil(() => statue.status == RoomSceneObject4StoneStatus.AtkFade);
        PlayUntil(() => statue.status == RoomSceneObject4StoneStatus.Stone);
    }

    [Fact]
    public void The_sky_ship_gathers_strength_fights_and_rests()
    {
        Start();
        var scene = (RoomSceneObject5)Enter("eft_bg_5", "RoomSceneObject5");
        PlayUntil(() => scene.hyperStatus == RoomSceneObject5Status.Level0);
        var changes = 0;
        scene.hyperStatusChangeEvent += () => changes++;
        for (var i = 0; i < 6; i++)
            scene.upgradeHyperLevel();
        scene.resetLevel();
        // Six upgrades give only five changes, since Level5 is the highest. resetLevel does not
        // lower a full ship either, which would show as another level or a sixth change.
        Assert.Equal((RoomSceneObject5Status.Level5, 5, false), (scene.hyperStatus, changes, scene.inHyper));
        PlayUntil(() => scene.hyperStatus == RoomSceneObject5Status.HyperPrepare1);
        // From full strength the ship goes on by itself. Its figure is hidden while it prepares
        // and returns for the stay.
        Assert.True(scene.inHyper && !scene.kongzhouSa.visible);
        PlayUntil(() => scene.hyperStatus == RoomSceneObject5Status.HyperStay);
        Assert.True(scene.kongzhouSa.visible);
        scene.quitHyperStatus();
        PlayUntil(() => scene.hyperStatus == RoomSceneObject5Status.Level0);
        scene.exit();
        Assert.Equal(RoomSceneObject5Status.None, scene.hyperStatus);
    }

    [Fact]
    public void One_of_two_helpers_comes()
    {
        Start();
        var scene = (RoomSceneObject6)Enter("eft_bg_6", "RoomSceneObject6");
        PlayUntil(() => scene.hyperStatus == RoomSceneObject6Status.Stay);
        scene.updateHyperStatus(EquipmentAbility240604HyperType.Tavrin);
        PlayUntil(() => scene.inTavrin);
        Assert.True(scene.fgSa.visible);
        PlayUntil(() => scene.hyperStatus == RoomSceneObject6Status.Stay);
        // The foreground figure belongs to Tavrin's visit and must be gone before the next helper
        // is asked for.
        Assert.False(scene.fgSa.visible);
        scene.updateHyperStatus((EquipmentAbility240604HyperType)(3));
        PlayUntil(() => scene.inOlwenne);
    }

    private RoomSceneObject Enter(string name, string type, int priority = RoomScenePriority.Weapon)
    {
        var scene = Room.enterSceneObject(name, type, priority);
        // Called right after entering, as the room's enterSceneObject alone is not relied on to
        // prepare the scene.
        scene.preapre();
        return scene;
    }

    private void PlayToPlace(RoomBgStatus status) => PlayUntil(() => Place.baseStatus == status);
}
