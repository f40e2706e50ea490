namespace Game.Battle;

/// <summary>
/// Each weapon with skills of its own, against foes who do not fall: first its normal attack, then each of its skills.
/// </summary>
public sealed class WeaponSkillsPreview : PlayerPreview
{
    private static readonly int[] Weapons =
    [
        1200, 2200, 3200, 4200,
        1205, 1206, 1207, 1303, 1304, 1305, 1403, 1500, 1600,
        2202, 2301, 2302, 2303, 2304, 2401, 2402, 2403, 2404, 2405, 2406, 2500, 2501, 2502, 2503, 2600,
        3301, 3305, 3401, 3402, 3403, 3404, 3405, 3500, 3600,
        4205, 4206, 4304, 4401, 4402, 4403, 4404, 4405, 4500, 4600,
    ];

    /// <summary>Pictures are taken after a second. The skills in these rows need most of it to reach their height.</summary>
    private static readonly int[] SlowOnes =
    [
        130301, 130302, 130303, 140302, 160001, 240301, 240302, 240602, 250101, 250201, 250202, 260001,
        260002, 260003,
        330101, 340302, 340501, 340503, 360001, 440203, 440502, 440503, 450003, 460003,
    ];

    /// <summary>These are over within half a second.</summary>
    private static readonly int[] QuickOnes =
        [120701, 220203, 230102, 230203, 230303, 230403, 240103, 240203, 240303];

    public WeaponSkillsPreview() : base(SamplePlayer.Mid)
    {
        Expect("a wave is fought", () =>
            Main.battleObject.battleStatus == BattleStatus.WaveStay && Hero.findNearestTarget() != null);
        Step("nobody falls", DevSteps.Endure);
        foreach (var item in Weapons)
        {
            Step($"{item} in the hand", () => DevSteps.Wear(item));
            foreach (var slot in (int[])[3, 2, 1])
                Step($"{item} skill {slot}", () =>
                    Main.Scope.After(DelayOf(item * 100 + slot), () => Fire(slot)));
        }
    }

    private static Hero Hero => Main.battleObject.hero;

    private static float DelayOf(int skill) => SlowOnes.Contains(skill) ? 0.05f : QuickOnes.Contains(skill) ? 0.8f : 0.65f;

    private static void Fire(int slot)
    {
        foreach (var foe in Hero.unitMgr.activeEnemies().OfType<Foe>())
            Hero.addSignToUnit(foe, Hero.hasSword && slot == 3 ? 3 : 0);
        Hero.eSkillByOthersTriggerAction?.Invoke(new() { order = slot, rate = 1 });
    }
}
