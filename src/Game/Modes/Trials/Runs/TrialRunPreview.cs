/*
 * Shows the windows of a roguelike run with fixed books, abilities and adventures, so that each
 * can be looked at without playing up to it. The constructor pairs a title with a factory for each
 * window, and the helpers at the end turn ids into the hub's data. Most callbacks are null or
 * empty, so a choice made here leads nowhere.
 */
namespace Game.Modes;

/// <summary>The windows before a run and between its waves.</summary>
public sealed class TrialRunPreview : PlayerPreview
{
    public TrialRunPreview() : base(SamplePlayer.Mid, "2027-02-09T09:00")
    {
        Open("nothing learned yet", () => new TrialAbilityInfoWindow());
        Open("three books", () => new TrialTechChooseWindow(TrialRoguelikePoolType.common, Techs(75, 142, 1001), null, null));
        Open("two books for a skill", () => new TrialTechChooseWindow(
            TrialRoguelikePoolType.skill1, Techs(84, 80), Hub.heroData.suitData!.weapon!.config.skills[0], null));
        // FindAll keeps the order of dataList, not that of the ids in the pattern, and an unknown
        // id shortens the list.
        Open("three abilities", () => new TrialAbilityChooseWindow(Hub.abilityDataRoot.dataList.FindAll(static one => one.id is 4002 or 1002 or 9021), null));
        Open("what he has learned", () =>
        {
            // The books go to the hero before the window is made. Book 75 is added twice, so four
            // calls cover three different books.
            Techs(75, 142, 84).ForEach(static tech => Main.battleObject.hero.addTech(tech));
            Main.battleObject.hero.addTech(Techs(75)[0]);
            return new TrialTechBookInfoWindow();
        });
        Open("an adventure with a pot", static () => Adventure(1000001));
        Open("an adventure with two oils", static () => Adventure(1000002));
        Open("books from an adventure", () => new TrialTechAdventureWindow(Techs(75, 84)));
        Open("a book that has risen", () => new TrialTechRewardWindow(Techs(75)));
        Open("the sword forge's demand", () => new TrialEquipAlertWindow((TrialDataRoot)Hub.trial5Obj.dataRoot, static () => { }));
        Open("the blade forge's demand", () => new TrialEquipAlertWindow((TrialDataRoot)Hub.trial6Obj.dataRoot, static () => { }));
        Open("the loadouts", () => new TrialSuitChooseWindow(TrialPreview.StageOf(Hub.trial4Obj), static () => { }, static () => { }));
    }

    private static AdventureChoseWindow Adventure(int id) => new(Hub.stageRewardDataRoot.getData(id)!, static () => { }, null);

    /// <summary>
    /// Keeps the order of the ids, and a repeated id gives a repeated entry.
    /// </summary>
    private static List<TechData> Techs(params int[] ids) => [.. ids.Select(static id => Hub.getTechData(id)!)];
}
