/*
 * Feeds short JSON texts to the foe configs and checks what is read from them: attacks and state
 * classes by stage and name, values taken from the body, the choice of the next attack, random
 * forms and the order of stages. Read builds kind 7 on body 1 and returns its config, and InFight
 * puts that config into a started FoeIns. Inner and Joined only splice the texts.
 */
namespace Game.Tests.Battle;

/// <summary>Reading the files of foes, and their effects in a fight.</summary>
public sealed class FoeConfigTests : GameTest
{
    public FoeConfigTests() => WithoutContent();

    [Theory]
    [InlineData(1, "attack", "first")]
    [InlineData(1, "attack3", "third")]
    [InlineData(2, "attack", "later")]
    [InlineData(2, "attack3", "later third")]
    [InlineData(2, "attack3_2", "other third")]
    [InlineData(2, "attack4", "fourth")] // only the first stage has it
    [InlineData(3, "attack3", "third")]
    [InlineData(1, "nothing", "first")]
    public void Attacks_are_found_by_stage_and_name(int stage, string name, string expected)
    {
        // A key can carry its stage in front. Stage 2 takes stage2attack3 before attack3, and
        // falls back to the plain key where it has none, as for attack4. Stage 3 has no keys of
        // its own, so its attack3 is "third" and not "later third". An unknown name ends at the
        // plain attack.
        var foe = Read("""
            {"attack":{"atkName":"first"},"attack3":{"atkName":"third"},"attack4":{"atkName":"fourth"},"stage2attack":{"atkName":"later"},
            "stage2attack3":{"atkName":"later third"},"stage2attack3_2":{"atkName":"other third"}}
            """);
        Assert.Equal(expected, foe.getAttackConfig(stage, name)!.atkName);
        // The key is told without the stage in front and without the ending: stage2attack3_2 gives
        // attack3.
        Assert.Equal("attack3", foe.getAttackConfig(2, "attack3_2")!.attackKey);
        Assert.Equal(2, foe.maxStage);
    }

    [Theory]
    [InlineData(1, "attack", null, "FoeMulAttack")]
    [InlineData(1, "attack", "attack3", "FoeDashAttack")]
    [InlineData(2, "attack", "attack3", "FoeBlinkAttack")]
    [InlineData(2, "attack", "attack5", "FoeMulAttack")]
    [InlineData(1, "dull", null, "FoeDull")]
    [InlineData(1, "leave", null, "FoeLeave")] // names a class that isn't there
    public void Categories_say_which_class_plays_a_role(int stage, string role, string? name, string expected)
    {
        var foe = Read("""{"attack":{},"attack3":{}}""", """
            {"1":{"state":{"attack":"FoeMulAttack","attack3":"FoeDashAttack","stage2attack3":"FoeBlinkAttack","leave":"FoeNobody"},
            "config":{"attack":"FoeMulAttackConfig","attack3":"FoeDashAttackConfig"}}}
            """);
        // The third argument is the class to use when the category has no usable one: "dull" makes
        // "FoeDull". The category does name a class for "leave", but it doesn't exist, so
        // "FoeLeave" is expected there too.
        Assert.Equal(expected, foe.getStateType(stage, role, "Foe" + char.ToUpperInvariant(role[0]) + role[1..], name));
        Assert.IsType<FoeMulAttackConfig>(foe.attackConfig);
        Assert.IsType<FoeDashAttackConfig>(foe.getAttackConfig(1, "attack3"));
    }

    [Theory]
    [InlineData("""{}""", 500, 25, true)]
    [InlineData("""{"healthRate":1.5}""", 750, 25, true)]
    [InlineData("""{"health":0,"attack":7,"unhitfly":false}""", 0, 7, false)]
    public void A_kind_is_worth_what_its_body_is_unless_it_says_otherwise(string basic, double health, double attack, bool unhitfly)
    {
        var kind = Read("{}", basic: basic).basic;
        // The body gives 500, 25 and true. A rate of 1.5 makes 500 * 1.5 = 750, while a health of
        // 0 that is written down counts as said and is not replaced by the body's.
        Assert.Equal((health, attack, unhitfly), (kind.health, kind.attack, kind.unhitfly));
    }

    [Theory]
    [InlineData("sequence", "a b c c c c")]
    [InlineData("loop", "a b c a b c")]
    [InlineData("loopPart", "a b c b c b")]
    public void Attacks_take_turns(string select, string expected)
    {
        var ins = InFight($$"""{"move":{"attack":["a","b","c"],"select":"{{select}}","loopPart":[1,2]},"attack":{} }""");
        // Six turns go past the end of the list of three: a sequence stays on its last attack, a
        // loop starts over, and a loop part of [1,2] plays "a" once and then only "b" and "c".
        Assert.Equal(expected, string.Join(' ', Enumerable.Range(0, 6).Select(_ => ins.getAttackByMoveConfig(1))));
    }

    [Fact]
    public void An_attack_can_take_other_forms_by_chance()
    {
        var attack = Read("""
            {"attack":{"range":1,"count":5,"probilityType":1,"probability":[{"rate":0.3,"data":{"range":2}},{"rate":0.5,"data":{"range":3}}]}}
            """).attackConfig!;
        RandomSync._randomSharedInstance = new Random(1);
        var forms = Enumerable.Range(0, 1000).Select(_ => (FoeAttackConfig)attack.getProbilityConfig()).ToList();
        // Of 1000 draws about 300 should have the rate 0.3 and about 500 the rate 0.5. The fixed
        // seed makes the counts the same in each run.
        Assert.InRange(forms.Count(static form => form.range == 2), 250, 350);
        Assert.InRange(forms.Count(static form => form.range == 3), 450, 550);
        // The two forms and the attack as it stands, which takes the remaining 0.2.
        Assert.Equal(3, forms.Distinct().Count());
        // A form changes only what its data names: the range differs, but count and key come from
        // the attack itself.
        Assert.All(forms, static form => Assert.Equal((5, "attack"), (form.count, form.attackKey)));
    }

    [Fact]
    public void It_starts_in_the_order_of_its_stages()
    {
        var ins = InFight("""{"convert":{"list":{"1":{},"3":{}},"followup":[3,2,1]}}""");
        // InFight has already started it once, which gave 3, the first of the followup. The second
        // start gives 1, since the list has no stage 2.
        Assert.Equal(3, ins.stage);
        ins.start(new UnitInsParameters { maxHealth = 1 });
        Assert.Equal(1, ins.stage);
    }

    [Fact]
    public void A_mistake_is_told_and_the_other_parts_count()
    {
        var foe = Read("""{"attack":{"atkName":"first"},"rage":{"startStage":"late"}}""");
        ExpectError("foe: config.7.rage.startStage: ");
        // One unreadable value costs only itself: the error names its path, and body and attack
        // are still read.
        Assert.Equal((500, "first"), (foe.basic.health, foe.attackConfig!.atkName));
    }

    private static FoeConfig Read(string foe, string categories = "{}", string basic = "{}")
    {
        // For basic "{}" this is {"property":1}; for {"health":0} it is {"property":1,"health":0}.
        var body = "{" + Joined("\"property\":1", Inner(basic)) + "}";
        FoeFiles.Use(
            """{"1":{"category":1,"unhitfly":true}}""",
            "{\"7\":{" + Joined("\"basic\":" + body, Inner(foe)) + "}}",
            """{"1":{"health":500,"attack":25}}""",
            categories);
        return FoeDataHandler.Instance.configRoot.getConfig(7)!;
    }

    /// <summary>
    /// Cuts off the outer braces, so the text must be one object. Spaces are trimmed first, or they
    /// would be cut in place of the braces.
    /// </summary>
    private static string Inner(string json) => json.Trim()[1..^1];

    /// <summary>
    /// Empty parts are left out, because a stray comma would spoil the JSON.
    /// </summary>
    private static string Joined(params string[] parts) => string.Join(',', parts.Where(static part => part.Length > 0));

    private static FoeIns InFight(string foe)
    {
        var ins = new FoeIns { foeConfig = Read(foe) };
        ins.start(new UnitInsParameters { maxHealth = 1 });
        return ins;
    }
}
