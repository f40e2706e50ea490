/*
 * Steps through the pages of the battle hud, filling each with sample values. The constructor
 * registers the steps in the order in which they build on each other: the reward has to be loaded
 * before it flies, and the arena needs its tiers before points are added. Expect steps check the
 * results that arrive later, through a captured flag, a score or a count. Fill serves the bars
 * that share IStageProgressNode, and MakeDuels builds the arena's data.
 */
using EducationUI;

namespace Game.Screens;

/// <summary>The displays above the field in each kind of trial, and the texts that fly there.</summary>
public sealed class TrialBarsPreview : BattlePreview
{
    public TrialBarsPreview() : base(MakeChapter((0, 1)))
    {
        Load(ObjectDataHandler.Instance);
        var hud = Main.battleUINode;
        // The hdTrial page below sets its values directly, without ShowLevel, so its two portraits
        // are filled here.
        foreach (var portrait in (BossPortraitNode[])
            [hud.goldTrialNode2.portraitNode, hud.goldTrialNode3.portraitNode, hud.hdTrialNode.bossNode1, hud.hdTrialNode.bossNode2])
            portrait.ShowBoss(350);

        Page("goldTrial", () => Fill(hud.goldTrialNode, "金幣試煉", 1200, 5000));
        Page("goldTrial2", () => Fill(hud.goldTrialNode2, "金幣試煉", 7, 20));
        Page("goldTrial3", () => Fill(hud.goldTrialNode3, "金幣試煉", 4, 10));
        Page("roguelike", () =>
        {
            Fill(hud.roguelikeNode, "秘境 第2層", 12, 30);
            // Without a reward playGetAni would call back at once, and the check for its arrival
            // would pass with no flight.
            hud.roguelikeNode.rewardNode.reload(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, 20));
        });
        // Set by the callback of playGetAni, which comes two seconds after the reward has reached
        // the hero.
        var arrived = false;
        Step("its reward flies to the hero", () => hud.roguelikeNode.playGetAni(() => arrived = true));
        Expect("the stage goes on", () => arrived);
        Page("pvp", () =>
        {
            hud.pvpProgressNode.reload(Main, MakeDuels(), 1200, 1800);
            (hud.pvpStageNode.stageLabel.Text, hud.pvpStageNode.timeLabel.Text) = ("第3關", "00:42");
            // The callback adds the gain to the 1200 from reload, which makes the 1350 expected
            // below. In the tier from 1000 to 2000 the bar goes from 20 to 35, with the flag at
            // 80.
            PvpUnitScoreTextNode.AddText(
                Fight.hero, 150, true, hud.pvpProgressNode.scoreLabel, add => hud.pvpProgressNode.setScore(1200 + add));
            hud.ShowTimeRunningOut(5);
        });
        Expect("the points have arrived", () => hud.pvpProgressNode.score == 1350);
        Page("hdTrial", () =>
        {
            (hud.hdTrialNode.Value, hud.hdTrialNode.maxBar.Value, hud.hdTrialNode.scoreLabel.Text) = (30, 50, "12.4K");
            HDTrialUnitScoreTextNode.AddText(Fight.hero, 12.2, false);
            HDTrialUnitScoreTextNode.AddText(Fight.hero, 40, false); // joins the text before
        });
        Page("chipTrial", () => (hud.chipTrialNode.Value, hud.chipTrialNode.maxBar.Value, hud.chipTrialTimeNode.timeLabel.Text) = (30, 50, "01:05"));
        Page("hp", () => (hud.hpTrialProgressNode.titleLabel.Text, hud.hpTrialProgressNode.scoreLabel.Text) = ("生存試煉", "8,420"));
        Step("a light flies, a flask bursts", () =>
        {
            var flask = Show<JiuhuNode>(JiuhuNode.URL);
            flask.Value = 60;
            flask.runEffect();
            var light = Main.popLightGlobNode()!;
            UIRoot.Instance.AddChild(light).Position = new Vector2(1100, 900);
            // The light is handed back when its move ends; the last check waits for globCount to
            // return to zero.
            light.moveTo(new Vector2(375, 2540), () => Main.pushLightGlobNode(light));
        });
        Expect("the light is back", () => Main.globCount == 0);
    }

    /// <summary>Three ranks of a thousand points each.</summary>
    public static TrialDataRoot MakeDuels()
    {
        var config = new TrialConfigRoot();
        config.initialize(new Dictionary<string, object?> { ["name"] = "英雄大會" });
        foreach (var name in (string[])["無名", "新秀", "高手"])
        {
            // The count before adding is the tier's index, so the ranges are 0 to 1000, 1000 to
            // 2000 and 2000 to 3000.
            var (tier, level) = (new ChapterPvpTierConfig(), config.pvpTiers.Count);
            tier.initialize(
                new() { ["name"] = name, ["icon"] = level + 1, ["min"] = level * 1000, ["max"] = level * 1000 + 1000 });
            // Runs before Add, while the last entry is still the predecessor. The first tier has
            // none, and the last keeps a null next, which PvpTrialProgressNode takes as the
            // highest tier.
            config.pvpTiers.LastOrDefault()?.next = tier;
            config.pvpTiers.Add(tier);
        }

        var duels = new TrialDataRoot();
        duels.reloadData(null, config);
        return duels;
    }

    /// <summary>
    /// The maximum goes in before the value, since bars drawn through TrialBar cap the value at it.
    /// </summary>
    private static void Fill(IStageProgressNode bar, string title, double value, double max)
    {
        bar.setTitle(title);
        bar.setMaxValue(max);
        bar.setValue(value);
        bar.setMaxTime(60);
        bar.setTime(42.34f);
    }

    /// <summary>
    /// The page is switched inside the step's action, so it changes when the step runs, just before
    /// the page is filled.
    /// </summary>
    private void Page(string page, Action fill) => Step(page, () =>
    {
        Main.battleUINode.modePage.SelectedPage = page;
        fill();
    });
}
