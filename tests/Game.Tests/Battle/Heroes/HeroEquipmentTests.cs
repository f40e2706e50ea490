/*
 * Dresses a hero in a battle built on small tables of its own and checks what reaches his skills,
 * attack, health and power. The constructor registers the skill classes and loads the tables
 * before it starts the fight. Wear puts a piece into an outfit, of which number 1 is worn from the
 * start and number 2 lies ready for a switch or a loan; Running and Hero.ins then show the effect.
 * Loans are counted in waves, which WinWave plays through, and restarts are imitated by Saved and
 * Reload.
 */
using Game.Tests.Meta;
using static Game.Tests.Meta.Armoury;

namespace Game.Tests.Battle;

/// <summary>The hero fights with 100 attack and 1000 health of his own, and the player changes what he wears.</summary>
public sealed class HeroEquipmentTests : BattleTest
{
    /// <summary>
    /// Costume 1 needs a sword, adds 7 attack and carries a cap whose class is the Lasting declared
    /// below. Costume 2 fits any weapon in these tests and adds nothing.
    /// </summary>
    private const string Costumes = """
        {"config":{
          "1":{"type":0,"weaponType":"sword","property":["attack"],"propertyValue":[7],"cap":1},
          "2":{"type":10,"weaponType":"common"}},
         "cap":{"1":{"className":"Lasting"}}}
        """;

    public HeroEquipmentTests()
    {
        SetUpBattle();
        ClassNames.Add<WeaponSkill>();
        ClassNames.Add<Lasting>();
        ClassNames.Add<EquipmentAbility9>();
        EmptyTables.Load(VanityDataHandler.Instance, Costumes);
        EmptyTables.Load(HeroDialogueDataHandler.Instance, """{"dialogue":{"weaponTryUse":{"desc":["first"]}}}""");
        Armoury.Load();
        StartAndFight();
    }

    private EducationData Player => Main.mainData;

    /// <summary>
    /// Evaluated anew at each enumeration, so a state to compare with later must be copied. The
    /// ordinal sort fixes the order that the expected lists follow.
    /// </summary>
    private IEnumerable<string> Running => Hero.skillManager.getAllSkills(all: true).Select(skill => skill.tag)
        .Where(tag => tag.StartsWith("Equipment") || tag.StartsWith("Vanity")).Order(StringComparer.Ordinal);

    [Fact]
    public void A_weapon_brings_its_skills_as_he_masters_it_and_takes_them_along()
    {
        var sword = Wear(Sword);
        Assert.Equal(["EquipmentAbility9", "EquipmentSkill21"], Running);
        var attack = Hero.ins.attack;

        Player.addWeaponExp(sword.weapon!, 200);
        sword.upgradeSmith();
        Assert.Equal(
            ["EquipmentAbility9", "EquipmentSkill21", "EquipmentSkill22", "EquipmentSmithAbility1_1_1", "EquipmentSmithSkill1_20"], Running);
        Assert.Equal(attack + 15 + 40, Hero.ins.attack, 1e-6); // the third level of mastery, and the affix

        Player.setSuitSlot(Player.heroData.suits[1], EquipmentSlot.Weapon, null);
        // The sword is no longer worn, so forging it further may bring back neither skills nor
        // attack.
        sword.upgradeSmith(10);
        Assert.Empty(Running);
        Assert.Equal(100, Hero.ins.attack, 1e-6);
    }

    [Fact]
    public void His_skills_know_the_wounds_of_the_weapon_in_his_hand()
    {
        Wear(Sword);
        var skill = Hero.skillManager.getAllSkills(all: true).OfType<HeroBaseSkill>().First();
        // Single fails on an empty list, so a skill without wounds of its weapon fails here too.
        Assert.Same(Hero, Assert.Single(skill.weaponDots ?? []).Value.sourceUnit);
    }

    [Fact]
    public void A_set_gives_its_bonus_from_three_pieces_on_and_only_with_a_weapon()
    {
        string? told = null;
        // A missing part prints as nothing: "/" means no set at all, "2/" a complete one of level
        // 2, and "/2" one that is merely begun, with two pieces.
        Main.changeEquipmentSuitAction = (complete, begun) => told = $"{complete?.level}/{begun?[0].count}";
        Wear(Hat);
        Wear(Coat);
        Wear(Boots);
        Assert.Equal("/", told);

        // The three pieces worn so far told of no set; the weapon completes it. Changing to the
        // blade below lowers the level from 2 to 1.
        Wear(Sword);
        Assert.Equal(("2/", 0.15f), (told, Hero.suitObjRoot!.targetObj!.instance!.skill.attackRate));
        Wear(Blade);
        Assert.Equal("1/", told);
        Assert.Single(Running, "EquipmentSuitSkill1");

        // The other hat breaks the set, so its skill goes and the blade's own skill is what
        // remains.
        Wear(FineHat);
        Assert.Equal("/2", told);
        Assert.Equal(["EquipmentSkill21"], Running);
    }

    [Fact]
    public void Raising_what_he_wears_never_costs_him_health_and_another_outfit_keeps_his_share()
    {
        var coat = Wear(Coat);
        Wear(Blade, outfit: 2);
        Hero.ins.setCurrentHealth(100);
        coat.upgradeLevel(14);
        // Current health rises by as much as the maximum does: 100 and a gain of 800 make 900.
        Assert.Equal(900, Hero.ins.currentHealth, 0.01);

        Hero.ins.setCurrentHealth(0.4 * Hero.ins.maxHealth);
        Player.setSuit(Player.heroData, Player.heroData.suits[2]);
        // The second outfit has no coat, so the maximum falls to 1000 and the share of 0.4 leaves
        // 400.
        Assert.Equal(400, Hero.ins.currentHealth, 0.01);
    }

    [Fact]
    public void His_power_counts_the_skills_and_wounds_of_his_weapon()
    {
        Assert.Equal(100 * 50, Hero.getBasePower(), 1e-6);
        Wear(Blade);
        // The bracket is 50 + 18 + 135 = 203, which gives 40600 against 5000 with bare hands; the
        // factor of 1.3 below makes 52780.
        Assert.Equal(200 * (50 + 6 * 3 + 180 * 0.25 * 3), Hero.getBasePower(), 1e-6); // its one skill hits for 1.5, twice
        Play(0.1);
        Assert.Equal(1.3 * Hero.getBasePower(), Hero.power, 1e-6); // he has more health than the stage asks for
    }

    [Fact]
    public void A_lent_weapon_stands_in_for_his_own_until_its_waves_are_over()
    {
        Wear(Blade);
        Player.claimReward([new SimpleRewardConfig(SimpleRewardType.EquipmentTryUse, Sword, 2)], RewardChannel.Task);
        Assert.True(Hero is { hasSword: true, canToggle: false, curWeaponData.isMaxLevel: true });
        Assert.Contains("EquipmentSkill22", Running);

        // Putting on his own blade during the loan changes the outfit but not the weapon in his
        // hand, so the attack remains that of the lent sword.
        var own = Wear(Blade);
        Assert.Equal(100 + 342, Hero.ins.attack, 0.01);
        WinWave();
        Assert.True(Hero.hasSword);
        WinWave();
        // The loan was for two waves, so the second win gives back the blade put on in the
        // meantime.
        Assert.Equal((own, 200, true), (Hero.curWeaponData, Math.Round(Hero.ins.attack), Hero.canToggle));
        Assert.Equal(["EquipmentSkill21"], Running);
    }

    [Fact]
    public void He_puts_on_a_weapon_that_he_finds_while_the_player_is_on_a_page()
    {
        EmptyTables.Load(StageRewardDataHandler.Instance, """{"config":{"1":{"reward":{"equipment1":1}}},"noAlert":true}""");
        // The page is opened before the win, so the reward arrives while the player is away from
        // the battle. Nothing here calls Wear; the hero has to take the sword himself.
        Main.uiNode.eduTab = EduTab.Store;
        WinWave();
        Assert.True(Hero.hasSword);
    }

    [Fact]
    public void A_borrowed_outfit_waits_during_a_trial()
    {
        Wear(Blade);
        Wear(Sword, outfit: 2);
        Hero.tryUseSuit(Player.heroData.suits[2], "u8", 3, "a friend");
        // The coat goes into his own outfit while the borrowed one is in force, so his maximum
        // stays at 1000 until the trial.
        Wear(Coat);
        Assert.Equal((true, 1000), (Hero.hasSword, Hero.ins.maxHealth));

        var trial = MakeChapter();
        // Any mode other than Normal will do to make the chapter a trial.
        trial.chapterMode = ChapterMode.Normal + 1;
        Hero.startChapter(trial);
        Assert.Equal((true, 2000), (Hero.hasBlade, Hero.ins.maxHealth));
        Hero.startChapter(Chapter);
        // The loan comes back with all three waves left, as the trial used none.
        Assert.Equal((true, 3), (Hero.hasSword, Hero.tryUseWaveRemainCount));
    }

    [Theory]
    [InlineData(TryUseType.Weapon)]
    [InlineData(TryUseType.Suit)]
    public void Before_a_trial_he_is_measured_without_what_he_was_lent(TryUseType kind)
    {
        Wear(Blade);
        Wear(Coat);
        Wear(Sword, outfit: 2);
        if (kind == TryUseType.Weapon)
            Hero.tryUseEquipmentAction(Owned.getData(Sword)!.config, 3);
        else
            Hero.tryUseSuit(Player.heroData.suits[2], "u8", 3, "a friend");
        // Running is copied into a list because it is lazy; without that, the last check would
        // compare the later skills with themselves.
        var (lent, running) = ((Hero.curWeaponData, Hero.ins.attack, Hero.ins.maxHealth), Running.ToList());

        // Measuring has to set the loan aside: blade and coat alone give 200 attack and 2000
        // health. The checks below demand that the loan, its remaining waves and its skills are
        // back afterwards.
        var (attack, health, _) = SuitGlance.Measure(Main, Player.heroData.suits[1]);
        Assert.Equal(("200", "2.00K"), (attack, health));
        Assert.Equal((kind, 3), (Hero.tryUseType, Hero.tryUseWaveRemainCount));
        Assert.Equal(lent, (Hero.curWeaponData, Hero.ins.attack, Hero.ins.maxHealth));
        Assert.Equal(running, Running);
    }

    [Fact]
    public void He_says_each_line_about_a_lent_weapon_once()
    {
        Hit(UnitHurtType.Normal);
        Assert.Equal("", Hero.dialogueObj!.dialogueContent);
        Hit(UnitHurtType.Hitfly);
        Assert.Equal("first", Hero.dialogueObj.dialogueContent);

        // After the reload the line must still count as said. Another text is started first, so
        // that a repeated line would show by replacing it.
        Reload(Player.heroDialogueDataRoot!, Saved(Player.heroDialogueDataRoot!));
        Hero.startDialogue("something else");
        Hit(UnitHurtType.Hitfly);
        Assert.Equal("something else", Hero.dialogueObj.dialogueContent);

        void Hit(UnitHurtType type)
        {
            // Lends the sword afresh before each blow, so that a loan is running whatever happened
            // before.
            Hero.tryUseEquipmentAction(Owned.getData(Sword)!.config, 1);
            new UnitHurtParameters(type) { sourceUnit = Hero, targetUnit = EnterFoe(), change = -1 }.hurt();
        }
    }

    [Fact]
    public void A_costume_works_with_its_weapon_and_is_still_worn_after_a_restart()
    {
        var (sheath, ribbon) = (Player.vanityDataRoot!.getData(1)!, Player.vanityDataRoot.getData(2)!);
        Wear(Blade);
        Player.gainVanity(sheath);
        Player.gainVanity(ribbon);
        Player.equipVanity(ribbon);
        Player.equipVanity(sheath);
        // The sheath is on, but its bonus waits for a sword; with the blade in hand it adds
        // nothing.
        Assert.Equal(0, Hero.getProperty(BattleProperty.VanityAttack));
        Wear(Sword);
        Assert.Equal(7, Hero.getProperty(BattleProperty.VanityAttack));
        Assert.Contains("VanityCap1", Running);
        Wear(Blade);
        Assert.DoesNotContain("VanityCap1", Running);

        // Both saves are taken before either is loaded, so reloading the costumes can't alter what
        // is saved of the hero.
        var (costumes, heroes) = (Saved(Player.vanityDataRoot), Saved(Player.heroDataRoot!));
        Reload(Player.vanityDataRoot, costumes);
        Reload(Player.heroDataRoot!, heroes);
        // Fetched again, so that the check uses the data that the reloaded root holds.
        ribbon = Player.vanityDataRoot.getData(2)!;
        Assert.Equal(1, Player.vanityDataRoot.getMutexVanityData(ribbon, 2)?.id); // it was put on last
        Assert.Equal(2, Player.vanityDataRoot.getMutexVanityData(ribbon, 3)?.id);
    }

    [Fact]
    public void The_record_of_a_run_keeps_each_choice_of_a_technique_once()
    {
        var config = new TechConfig();
        config.initialize(new() { ["id"] = 1002, ["upgrade"] = Table("effect", Table("maxLevel", 3)) });
        var tech = new TechData();
        tech.reloadByConfig(config);
        // Choosing the same technique twice yields the same object, raised to level 2 of at most
        // 3.
        Assert.Same(Hero.addTech(tech), Hero.addTech(tech));
        Assert.Equal(2, tech.level);
        Hero.ins.setCurrentHealth(300);
        var record = new RecordHeroData { needLoadByRecord = true };
        record.reloadByData(Saved(new RecordHeroData { heroIns = Hero.ins }), Chapter.config);
        // Full health after the record was taken ensures that the 300 checked below can come only
        // from the record.
        Hero.ins.recover();

        Hero.reloadByRecord(record);

        // Two choices make two entries; loading the record may neither drop them nor add them a
        // second time.
        Assert.Equal([new(1002, 1), new(1002, 1)], Hero.ins.techParams);
        Assert.Equal(300, Hero.ins.currentHealth);

        static Dictionary<string, object?> Table(string key, object value) => new() { [key] = value };
    }

    /// <summary>
    /// The piece's own type decides the slot, so it replaces whatever that slot held. The piece is
    /// returned so that a test can go on to improve or compare it.
    /// </summary>
    private EquipmentInstance Wear(int id, int outfit = 1)
    {
        var piece = Find(id);
        Player.setSuitSlot(Player.heroData.suits[outfit], piece.config.type, piece);
        return piece;
    }

    /// <summary>
    /// Expects the battle to be in WaveStay. IsOver is taken back as soon as that status is left,
    /// since otherwise the next wave would count as over too; the method returns when the next one
    /// is under way.
    /// </summary>
    private void WinWave()
    {
        Stage.IsOver = true;
        PlayUntil(() => Fight.battleStatus != BattleStatus.WaveStay);
        Stage.IsOver = false;
        PlayTo(BattleStatus.WaveStay);
    }

    private sealed class WeaponSkill : EquipmentSkill
    {
        /// <summary>
        /// Done only once it has been marked for removal, so it stays among the running skills for
        /// as long as its weapon keeps it.
        /// </summary>
        public override bool isDone() => removeStatus != EquipmentSkillRemoveStatus.None;
    }

    private sealed class EquipmentAbility9 : EquipmentAbility
    {
        public override bool isDone() => removeStatus != EquipmentAbilityRemoveStatus.None;
    }

    private class Lasting : SkillInterval
    {
        /// <summary>
        /// Never ends by itself, so its absence from Running means that the hero took it away.
        /// </summary>
        public override bool isDone() => false;
    }
}
