/*
 * Puts on one weapon after another in a running fight and provokes its ability directly, so that
 * the effect shows without its usual trigger. The constructor lines up the steps, whose lambdas
 * look up the hero, the foe and the ability only when they run. Wear makes two steps for a weapon,
 * and their order matters because the second needs the ability that the first one's weapon brings.
 */
namespace Game.Battle;

/// <summary>The abilities with effects of their own to see, each triggered on its weapon in a real fight.</summary>
public sealed class AbilitiesPreview : PlayerPreview
{
    public AbilitiesPreview() : base(SamplePlayer.Mid)
    {
        Expect("a wave is fought", () => Main.battleObject.battleStatus == BattleStatus.WaveStay && Hero.findNearestTarget() != null);
        Wear(1200, "a volley on a foe in the air", () => Find<EquipmentAbility101>()?.triggerSkill3Bullet(3, FoePlace));
        Wear(1305, "the ritual", () => Find<EquipmentAbility130504>()?.BattleObject_waveStayEvent());
        Wear(1206, "the zone of dodging", () => Find<EquipmentAbility120604>()?.enableUpdate(6));
        Wear(2500, "the mirror image", () => Find<EquipmentAbility214>()?.createMirror());
        Wear(2503, "from Yin to Yang", () => Find<EquipmentAbility218>()?.update(8));
        Wear(2401, "a borrowed sword", () => Find<EquipmentAbility219>()?.BattleObject_waveStayEvent());
        Wear(4209, "a ring of sticks", () => Find<EquipmentAbility402>()?.hurtEvent(new()));
        Wear(4404, "the stick across the field", () => Find<EquipmentAbility440404>()?.triggerLBDamageAction(true));
        // Attacking stays off through the two empty steps, which only let time pass, until the
        // last step turns it on again.
        Wear(2404, "the charge", () => Hero.battleObject.autoAttacking = false);
        Step("it begins", () => { });
        Step("it grows", () => { });
        Step("the stance after it", () => Hero.battleObject.autoAttacking = true);
    }

    private static Hero Hero => Main.battleObject.hero;

    private static Vector2 FoePlace => (Hero.findNearestTarget() ?? (HealthUnit)Hero).groundCenter;

    /// <summary>
    /// Null if the hero has no such ability; the callers' ?. then skips the provocation.
    /// </summary>
    private static T? Find<T>() => Hero.skillManager.getAllSkills(all: true).OfType<T>().FirstOrDefault();

    private void Wear(int item, string what, Action provoke)
    {
        Step($"weapon {item}", () =>
        {
            var piece = Hub.addEquipmentInstance(item, "preview")!;
            Hub.setSuitSlot(Hub.heroData.suitData!, piece.config.type, piece);
            Hero.healthIns.recover();
            foreach (var foe in Hero.unitMgr.activeEnemies())
                ((Foe)foe).healthIns.changeMaxHealth(Hero.healthIns.attack * 1000);
        });
        // The effect starts 0.5 s into the step, so it is about 0.5 s old in the picture.
        Step(what, () => Main.Scope.After(0.5f, provoke)); // a step's picture is taken after a second
    }
}
