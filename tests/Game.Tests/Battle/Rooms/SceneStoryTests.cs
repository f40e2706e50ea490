/*
 * Records what becomes visible in the room while each scene comes, acts and goes, and compares it
 * with a ledger. Parts lists the steps for each scene number, and the theory runs once per number.
 * A FieldWatch collects the news of each frame after a step and what is still shown at the end of
 * it. Every step becomes one line of the story, so a change in the looks of a scene shows up as a
 * changed line.
 */
namespace Game.Tests.Battle;

/// <summary>What each scene of the room shows when an ability lets it come, play its part and go, twice.</summary>
public sealed class SceneStoryTests : BattleTest
{
    /// <summary>
    /// The key also forms the names under which the scene enters the room. The steps run in the
    /// order given, each on the state that the one before has left, so moving or inserting one
    /// alters the lines after it.
    /// </summary>
    private static readonly Dictionary<int, (string Name, Action<RoomSceneObject> Do)[]> Parts = new()
    {
        [2] =
        [
            ("changes", static scene =>
            {
                scene.changeBg();
                ((RoomSceneObject2)scene).setStoneDelay(0.5f, 0.5f);
            }),
            ("changes back", static scene => scene.changeBack()),
        ],
        [3] =
        [
            ("the moon is half full", static scene => ((RoomSceneObject3)scene).moonRate = 0.5f),
            ("the moon is full", static scene => ((RoomSceneObject3)scene).moonRate = 1),
            ("somebody walks on the water", static scene => ((RoomSceneObject3)scene).createRippleEffectOnUnit(scene.hero)),
            ("changes", static scene => scene.changeBg()),
            ("changes back", static scene => scene.changeBack()),
        ],
        [4] =
        [
            ("the statues rise", static scene => ((RoomSceneObject4)scene).playStoneShowAni()),
            ("one strikes", static scene => ((RoomSceneObject4)scene).playLeigongAtkAni()),
            ("the other strikes", static scene => ((RoomSceneObject4)scene).playDianmuAtkAni()),
            ("they live for two seconds", static scene => ((RoomSceneObject4)scene).enterStoneHyper(2)),
        ],
        [5] =
        [
            ("the ship gathers strength", static scene => ((RoomSceneObject5)scene).upgradeHyperLevel()),
            ("it has all its strength", static scene =>
            {
                // Five upgrades bring the ship from Level0 to Level5, and any beyond that change
                // nothing, so the upgrade made in the step before does no harm.
                for (var level = 0; level < 5; level++)
                    ((RoomSceneObject5)scene).upgradeHyperLevel();
            }),
            ("it rests", static scene => ((RoomSceneObject5)scene).quitHyperStatus()),
        ],
        [6] = [.. Enum.GetValues<EquipmentAbility240604HyperType>().Select(static who =>
            ($"{who} comes", (Action<RoomSceneObject>)(scene => ((RoomSceneObject6)scene).updateHyperStatus(who))))],
    };

    public static TheoryData<int> Scenes => [.. Parts.Keys];

    [Theory]
    [MemberData(nameof(Scenes))]
    public void A_scene_comes_plays_its_part_and_goes(int number)
    {
        SetUpBattle();
        StartAndFight();
        var room = Fight.room!;
        // One watch serves both turns, made once the fight is running and before the scene enters.
        var field = new FieldWatch(room.node, room.roomNode!.bgNode);
        var story = new List<string>();
        RoomSceneObject? scene = null;
        // The second turn shows whether leaving has cleaned up and whether the scene can come
        // again.
        for (var turn = 0; turn < 2; turn++)
        {
            See("comes", () =>
            {
                // Assigned inside the first step, on which the later steps rely when they use the
                // scene.
                scene = room.enterSceneObject($"eft_bg_{number}", $"RoomSceneObject{number}", RoomScenePriority.Weapon);
                scene.preapre();
            });
            foreach (var (name, act) in Parts[number])
                See(name, () => act(scene!));
            See("goes", () => scene!.exit());

            void See(string name, Action act)
            {
                act();
                var seen = new List<string>();
                // 16 seconds at 60 frames a second, long enough for the statues' two seconds of
                // life and their fading. News is taken after each frame, so that something that
                // comes and goes in between is noted too.
                for (var frame = 0; frame < 16 * 60; frame++)
                {
                    Frames(1);
                    seen.AddRange(field.News().Select(FieldWatch.NameOf));
                }

                // What was seen is listed once each, in the order of its first appearance. What
                // remains is sorted, so the order of the nodes doesn't matter.
                story.Add($"{name}: {string.Join(", ", seen.Distinct())}; then {string.Join(", ", field.Shown().Distinct().Order())}");
            }
        }

        var ledger = new Ledger("Game.Tests/Battle/Rooms/scenes.txt");
        ledger.Note($"{number}", story);
        // A case notes only its own scene, so the comparison must not expect the lines of the
        // others.
        ledger.Compare(isAll: false);
    }
}
