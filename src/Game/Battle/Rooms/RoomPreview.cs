/*
 * Drives a battle through its room in steps, with checks between them: five scenes first, then the
 * places of the chapter. Each call of Scene adds one round in which a scene enters, is checked,
 * uses its ability and leaves. The later steps build on each other: the win leads to the second
 * place, the breakthrough goes on from there, and the reset returns to the first. Fight, Stage and
 * Main carry the state from step to step, so the order matters.
 */
namespace Game.Battle;

/// <summary>The room's scenes, the change from place to place, a breakthrough up through many floors, and a reset.</summary>
public sealed class RoomPreview : BattlePreview
{
    /// <summary>
    /// The second number of each pair is the background id that the checks below look for: place 0
    /// gives (0, 2), place 1 gives (3, 3) and place 5 gives (43, 7).
    /// </summary>
    public RoomPreview()
        : base(MakeChapter([.. Enumerable.Range(0, 6).Select(static place => (place == 0 ? 0 : place * 10 - 7, place + 2))]))
    {
        Scene("stones fall from the sky", "eft_bg_2", "RoomSceneObject2", scene =>
        {
            // Stones only fall while the scene is changed. With both delays equal, the next update
            // already drops the first one.
            scene.changeBg();
            ((RoomSceneObject2)scene).setStoneDelay(0.13333334f, 0.13333334f);
        });
        Scene("the moon rises over still water", "eft_bg_3", "RoomSceneObject3", scene => ((RoomSceneObject3)scene).moonRate = 0.6f);
        Scene("statues of thunder gods come alive", "eft_bg_4", "RoomSceneObject4", scene => ((RoomSceneObject4)scene).enterStoneHyper(60));
        Scene("a sky ship gathers strength", "eft_bg_5", "RoomSceneObject5", scene =>
        {
            for (var i = 0; i < 5; i++)
                ((RoomSceneObject5)scene).upgradeHyperLevel();
        });
        Scene("a helper comes", "eft_bg_6", "RoomSceneObject6", scene => ((RoomSceneObject6)scene).updateHyperStatus(EquipmentAbility240604HyperType.Tavrin));

        Step("win the stage: the next place comes", () => Stage.IsWon = true);
        Expect("it is there", () => Place.bgNode!.bgId == 3 && Fight.battleStatus == BattleStatus.WaveStay);
        Step("break through", () =>
        {
            Fight.enterBreakthroughPrepare();
            Main.mainData.doBreakthroughAction(60);
        });
        Expect("many floors pass", () => Place.baseStatus == RoomBgStatus.BreakthroughStay);
        Step("arrive", () =>
        {
            Fight.enterBreakthroughAnimePrepare(1);
            Fight.enterBreakthroughAnimeOver();
            Fight.enterBreakthroughOver();
            Fight.enterBreakthroughChangeStage();
        });
        Step("begin anew", () => Main.mainData.reset(60));
        Expect("the first place is there again", () => Place is { baseStatus: RoomBgStatus.Over, bgNode.bgId: 2 });
    }

    private RoomNode Place => Fight.room!.roomNode!;

    private void Scene(string name, string key, string type, Action<RoomSceneObject> change)
    {
        // The four delegates below share this variable. It is null until the first of them runs,
        // so their order must stay.
        RoomSceneObject scene = null!;
        Step(name, () =>
        {
            scene = Fight.room!.enterSceneObject(key, type, RoomScenePriority.Weapon);
            scene.preapre();
        });
        Expect("it has appeared", () => scene.baseStatus == RoomSceneNodeStatus.Stay);
        Step("its ability works", () => change(scene));
        Step("it goes", () => scene.exit(false));
    }
}
