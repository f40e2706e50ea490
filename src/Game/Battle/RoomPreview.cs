/*
 * Puts the battle's room through a scripted run without a real fight. The constructor sets up
 * camera, main node and battle by hand, then lists steps and checks, which lean on the state left
 * by those before them: five ability scenes, a won stage, a breakthrough and a reset. MoveOn hands
 * the battle its time, and QuietStage keeps the stage going until a step sets IsWon. MakeChapter
 * supplies the places whose ids the checks compare.
 */
using EducationUI;
using Engine;
using Engine.Drawing;
using Engine.Scenes;
using Engine.UI;
using Engine.UI.Previews;
using Game.Battle.Stages;
using Game.State;
using Game.UI;

namespace Game.Battle;

/// <summary>The room at work: the scenes of the great abilities, the way from place to place, up through many floors and back.</summary>
public sealed class RoomPreview : Preview
{
    private readonly EducationNode main;
    private readonly QuietStage stage;

    public RoomPreview()
    {
        ShowsField = true;
        new SceneObject("Recycler").Add<Recycler>();
        BattleCameraRig.Create().Page = 1;
        BattleUtils.Instance.resetView(Core.ScreenParams.Width, Core.ScreenParams.Height);
        main = Show<EducationNode>(EducationNode.URL);
        // Player, stage and battle share this one object, so they agree on stages and places.
        var chapter = MakeChapter();
        SamplePlayer.Enter(main).chapterData = chapter;
        main.awakeBattleScene();
        main.startUnit();
        main.unitMgr.start();
        main.battleObject = new BattleObject { mainNode = main };
        main.battleObject.start();
        stage = new QuietStage { mainNode = main, chapterData = chapter };
        main.battleObject.startBattle(chapter, stage, null);
        UITimers.AddFrame(MoveOn);

        Scene("stones fall from the sky", "eft_bg_2", "RoomSceneObject2", scene =>
        {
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
        Scene("a helper comes", "eft_bg_6", "RoomSceneObject6", scene => ((RoomSceneObject6)scene).updateHyperStatus(0));

        Expect("the fight is on", () => main.battleObject.battleStatus == BattleStatus.WaveStay);
        Step("win the stage: the next place comes", () => stage.IsWon = true);
        // Id 3 is the second place from MakeChapter, so this fails if the stage changes but the
        // background doesn't.
        Expect("it is there", () => Place.bgNode!.bgId == 3 && main.battleObject.battleStatus == BattleStatus.WaveStay);
        Step("break through", () =>
        {
            main.battleObject.enterBreakthroughPrepare();
            main.mainData.doBreakthroughAction(60);
        });
        Expect("many floors pass", () => Place.baseStatus == RoomBgStatus.BreakthroughStay);
        // RoomNode answers the end of a breakthrough only in BreakthroughStay, so this step must
        // follow the check above.
        Step("arrive", () =>
        {
            main.battleObject.enterBreakthroughAnimePrepare(1);
            main.battleObject.enterBreakthroughAnimeOver();
            main.battleObject.enterBreakthroughOver();
            main.battleObject.enterBreakthroughChangeStage();
        });
        Step("begin anew", () => main.mainData.reset(60));
        // ResetOver passes straight on to Over, so Over is where a reset comes to rest; id 2 is
        // the first place.
        Expect("the first place is there again", () => Place is { baseStatus: RoomBgStatus.Over, bgNode.bgId: 2 });
    }

    private RoomNode Place => main.battleObject.room!.roomNode!;

    private static ChapterData MakeChapter()
    {
        // Gives ids 2 to 7. The first place starts at 0, the others at ten times their index less
        // 7: 3, 13, 23, 33, 43.
        var places = Enumerable.Range(0, 6).Select(place => $$"""{"id":{{place + 2}},"startWave":{{(place == 0 ? 0 : place * 10 - 7)}} }""");
        var root = new ChapterConfigRoot();
        // With three dollar signs only triple braces insert a value, so the double ones that close
        // JSON objects stay text.
        root.initialize(Core.JsonParse.DeserializeObject<Dictionary<string, object?>>($$$"""
            {"config":{"1":{"stageLimit":1000,"stage":[{"id":1}],"template":{"1":{"stage":[{"id":1}]}},"loopStage":[{"template":1,"count":2}],
            "loopStart":2,"bg":[{{{string.Join(',', places)}}}] }},"wave":{"1":{} }}
            """));
        var chapter = new ChapterData();
        chapter.reloadByConfig(root.getConfig(1)!);
        chapter.updateParams(2); // whoever has been further than the first stage knows how the story begins
        chapter.updateParams(1);
        return chapter;
    }

    /// <summary>
    /// The lambdas share the local scene, which is null until the first step has run; the later
    /// ones depend on that order.
    /// </summary>
    private void Scene(string name, string key, string type, Action<RoomSceneObject> change)
    {
        RoomSceneObject scene = null!;
        Step(name, () =>
        {
            // An ended scene of the same name is taken up again, and then type and priority are
            // ignored.
            scene = main.battleObject.room!.enterSceneObject(key, type, RoomScenePriority.Weapon);
            scene.preapre();
        });
        Expect("it has appeared", () => scene.baseStatus == RoomSceneNodeStatus.Stay);
        Step("its ability works", () => change(scene));
        Step("it goes", () => scene.exit(false));
    }

    private void MoveOn() => main.battleObject.update(Time.Delta);

    /// <summary>Nobody comes, and it is won when somebody says so.</summary>
    private sealed class QuietStage : BattleStageObject
    {
        public bool IsWon { get; set; }

        public override bool isStageOver => IsWon;

        public override void runChangeStageAction()
        {
            base.runChangeStageAction();
            // Cleared so that the next stage doesn't count as won at once.
            IsWon = false;
        }
    }
}
