/*
 * Checks that a scene appears, helps and goes away with its weapon or its wave. Tests enter the
 * range with a weapon, let Spar or SparUntil pass the time, and look the scene up by name in the
 * room. Wave and reset events are called on the ability itself, so a test decides when they come.
 * SparUntil also measures how long a change takes.
 */
namespace Game.Tests.Battle;

/// <summary>The five abilities that bring a scene, with their shipped rows.</summary>
public sealed class SceneAbilityTests : WeaponRange
{
    /// <summary>
    /// Pairs a weapon with the name of its scene. The ability's tag is the weapon's id followed by
    /// 04, as in EquipmentAbility140304.
    /// </summary>
    public static TheoryData<int, string> Scenes { get; } = new()
    {
        { 1403, "eft_bg_3" }, { 2405, "eft_bg_5" }, { 2406, "eft_bg_6" }, { 3405, "eft_bg_2" }, { 4405, "eft_bg_4" },
    };

    private static T Running<T>() => Hero.skillManager.getAllSkills(all: true).OfType<T>().Single();

    private static RoomSceneObject? Scene(string name) => Fight.room!.getSceneObject(name);

    [Theory]
    [MemberData(nameof(Scenes))]
    public void Each_adds_damage_and_leaves_with_its_weapon(int item, string scene)
    {
        var lost = 0.0;
        var shown = false;
        Prove(item, $"EquipmentAbility{item}04", () =>
        {
            Hero.invincibleCount++;
            lost = Spar(26);
            // Noted during the fight, because the scene has to be gone once the comparison is
            // over.
            shown = Scene(scene) != null;
        }, seconds: 0, measure: () => lost);

        Assert.True(shown);
        Assert.Null(Scene(scene));
        Assert.Null(Hero.targetSaName);
    }

    [Theory]
    [MemberData(nameof(Scenes))]
    public void A_scene_that_a_reset_took_away_returns_with_the_next_wave(int item, string scene)
    {
        EnterRange(item);
        Spar(8);
        // Asking for the base type works as long as the weapon brings exactly one ability; a
        // second would make Single throw.
        var ability = Running<EquipmentAbility>();
        // The reset comes before the wave's end, and the scene must stay away until the next wave
        // event.
        ability.BattleObject_resetPrepareEvent(1);
        ability.BattleObject_waveOverEvent();
        Spar(1.5f);
        Assert.Null(Scene(scene));

        ability.BattleObject_waveStayEvent();
        Spar(2);
        Assert.NotNull(Scene(scene));
    }

    [Theory]
    [InlineData(1403, "eft_bg_3")]
    [InlineData(3405, "eft_bg_2")]
    public void A_summoned_scene_changes_back_when_the_wave_ends(int item, string scene)
    {
        EnterRange(item);
        SparUntil(() => Scene(scene) is { changedBg: true });
        Running<EquipmentAbility>().BattleObject_waveOverEvent();
        Assert.False(Scene(scene)!.changedBg);
        // The background goes back at once when the wave ends and must change again about 6 s
        // later.
        Assert.InRange(SparUntil(() => Scene(scene)!.changedBg), 5.9f, 6.2f);
    }

    [Fact]
    public void Day_and_night_take_turns_and_the_shield_blocks_one_hit()
    {
        EnterRange(2406);
        var ability = Running<EquipmentAbility240604>();
        SparUntil(() => ability.status == EquipmentAbility240604Status.OlwenneStay);
        Spar(1);
        // While he is invincible no hit could hurt him, and the shield would prove nothing. The
        // first hit must be blocked and the second must get through.
        Hero.invincibleCount--;
        Assert.Equal([false, true], new[] { Hurts(), Hurts() });

        Hero.invincibleCount++;
        SparUntil(() => ability.status == EquipmentAbility240604Status.TavrinStay);
        Assert.Equal("hero59", Hero.targetSaName);
        Wear(2401); // which the night's look can't hold
        Assert.Null(Hero.targetSaName);
        Spar(4);
        // Four seconds later the look must still be gone, so it did not return with the new
        // weapon.
        Assert.Null(Hero.targetSaName);
    }

    private static bool Hurts()
    {
        var before = Hero.healthIns.currentHealth;
        // Takes a tenth of his health directly, small enough that he survives both hits of the
        // test.
        Hero.healthIns.changeHealthByHurt(new UnitHurtParameters { targetUnit = Hero, realChange = -before / 10 });
        return Hero.healthIns.currentHealth < before;
    }

    /// <returns>The seconds that it took.</returns>
    private float SparUntil(Func<bool> isSo)
    {
        var steps = 0;
        while (!isSo())
        {
            Assert.True(++steps < 600, "It did not happen within a minute.");
            // A step is just under a tenth of a second and counts as one: 60 steps are returned as
            // 6 s. If the condition already holds, the result is 0.
            Spar(6 / 60f - 0.001f);
        }

        return steps / 10f;
    }
}
