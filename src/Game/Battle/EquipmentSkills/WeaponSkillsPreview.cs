namespace Game.Battle;

/// <summary>Each weapon that has skills of its own, against foes who do not fall: first in the hand, then with its third skill.</summary>
public sealed class WeaponSkillsPreview : PlayerPreview
{
    private static readonly int[] Weapons =
    [
        1205, 1206, 1207, 1303, 1304, 1305, 1403, 1500, 1600,
        2202, 2301, 2302, 2303, 2304, 2401, 2402, 2403, 2404, 2405, 2406, 2500, 2501, 2502, 2503, 2600,
        3301, 3305, 3401, 3402, 3403, 3404, 3405, 3500, 3600,
        4205, 4206, 4304, 4401, 4402, 4403, 4404, 4405, 4500, 4600,
    ];

    /// <summary>A step's picture is taken after a second. The others are at their height sooner, so they fire later.</summary>
    private static readonly int[] SlowOnes = [1303, 2303, 2503, 2600, 3405, 4402, 4405, 4500, 4600];

    public WeaponSkillsPreview() : base(SamplePlayer.Mid)
    {
        Expect("a wave is fought", () => Main.battleObject.battleStatus == BattleStatus.WaveStay && Hero.findNearestTarget() != null);
        Step("nobody falls", () => Main.Scope.EveryFrame(static _ => KeepAllStanding()));
        foreach (var item in Weapons)
        {
            Step($"{item} in the hand", () => Wear(item));
            Step($"{item} third skill", () => Main.Scope.After(SlowOnes.Contains(item) ? 0.1f : 0.6f, FireThirdSkill));
        }
    }

    private static Hero Hero => Main.battleObject.hero;

    private static void Wear(int item)
    {
        var piece = Hub.addEquipmentInstance(item, "preview")!;
        Hub.setSuitEquipment(Hub.heroData.suitData!, piece.config.type, piece);
    }

    private static void FireThirdSkill()
    {
        foreach (var foe in Hero.unitMgr.activeEnemies().OfType<Foe>())
            Hero.addSignToUnit(foe, Hero.hasSword ? 3 : 0);
        Hero.eSkillByOthersTriggerAction?.Invoke(new() { order = 3, rate = 1 });
    }

    private static void KeepAllStanding()
    {
        Hero.healthIns.recover();
        foreach (var foe in Hero.unitMgr.activeEnemies().OfType<Foe>())
        {
            foe.healthIns.healthObj.maxObj.setRate("preview", 1000);
            foe.healthIns.recover();
        }
    }
}
