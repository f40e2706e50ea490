using EducationUI;
using Engine.UI.Previews;

namespace Game.Battle;

/// <summary>A battle for previews: no foes come by themselves, and a stage is won when the preview says so.</summary>
public abstract class BattlePreview : Preview
{
    protected BattlePreview(ChapterData chapter)
    {
        ShowsField = true;
        var recycler = new SceneObject("Recycler").Add<Recycler>();
        BattleCameraRig.Create().Page = 1;
        BattleUtils.Instance.resetView(ScreenParams.Width, ScreenParams.Height);
        Main = Show<EducationNode>(EducationNode.URL);
        Load(BattlePropertyDataHandler.Instance); // first: the hub asks for properties as soon as it starts
        EmptyTables.Enter(Main).chapterData = chapter;
        Load(
            BulletDataHandler.Instance, FoeCategoryDataHandler.Instance, FoePropertyDataHandler.Instance,
            FoeDataHandler.Instance, UnitAnimeDataHandler.Instance, UnitOtherDataHandler.Instance, SkinOtherDataHandler.Instance,
            SkinDataHandler.Instance, EquipmentDataHandler.Instance, HeroDataHandler.Instance, FoeDialogueDataHandler.Instance);
        Main.awakeBattleScene();
        Main.startUnit();
        Main.unitMgr.start();
        Fight = Main.battleObject = new BattleObject { mainNode = Main };
        Fight.start();
        Stage = new QuietStage { mainNode = Main, chapterData = chapter };
        Fight.startBattle(chapter, Stage, null);
        Main.Scope.EveryFrame(_ => Fight.update(Time.Delta));
        Main.Scope.Defer(() => // a saved layout begins the preview anew
        {
            Fight.forceStopBattle();
            Fight.stop();
            Main.stopUnit();
            Main.destroyBattleScene();
            recycler.Owner.DestroyNow();
        });
        Expect("the fight is on", () => Fight.battleStatus == BattleStatus.WaveStay);
    }

    protected EducationNode Main { get; }

    protected BattleObject Fight { get; }

    protected QuietStage Stage { get; }

    /// <param name="places">For each place: the stage from which it is shown, and the number of its pictures.</param>
    protected static ChapterData MakeChapter(params (int StartWave, int Pictures)[] places)
    {
        var scenery = places.Select(static place => $$"""{"id":{{place.Pictures}},"startWave":{{place.StartWave}} }""");
        var root = new ChapterConfigRoot();
        root.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>($$$"""
            {"config":{"1":{"stageLimit":1000,"stage":[{"id":1}],"template":{"1":{"stage":[{"id":1}]}},"loopStage":[{"template":1,"count":2}],
            "loopStart":2,"bg":[{{{string.Join(',', scenery)}}}] }},"wave":{"1":{} }}
            """));
        var chapter = new ChapterData();
        chapter.reloadByConfig(root.getConfig(1)!);
        chapter.updateParams(2); // raises the best stage, so that the story's introduction doesn't play
        chapter.updateParams(1);
        return chapter;
    }

    protected static void Load(params IConfigHandler[] modules)
    {
        foreach (var module in modules)
        {
            module.loadAsync = false;
            module.LoadConfig();
            (module as IDataHandler)?.ReloadUserData(null, null);
        }
    }

    protected sealed class QuietStage : BattleStageObject
    {
        public bool IsWon { get; set; }

        public override bool isStageOver => IsWon;

        public override void runChangeStageAction()
        {
            base.runChangeStageAction();
            IsWon = false;
        }
    }
}
