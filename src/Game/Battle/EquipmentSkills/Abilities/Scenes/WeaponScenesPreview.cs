namespace Game.Battle;

/// <summary>The abilities with a scene or a form, against foes who last: each as it begins, at its height, and swapped for a plain weapon.</summary>
public sealed class WeaponScenesPreview : PlayerPreview
{
    private const int PlainWeapon = 1200;

    public WeaponScenesPreview() : base(SamplePlayer.Mid)
    {
        Step("meet foes who last", () => DevSteps.GoToStage(200));
        Show<EquipmentAbility140304>("the moon lake", 1403, static it => it.status == SummonedSceneStatus.Stay,
            static it => it.status == SummonedSceneStatus.ChangeOver);
        Show<EquipmentAbility340504>("the crater", 3405, static it => it.status == SummonedSceneStatus.StayOver,
            static it => it.status == SummonedSceneStatus.Change);
        Show<EquipmentAbility240504>("the sky harbour", 2405, static it => it.status == EquipmentAbility240504Status.HyperPrepare,
            static it => it.status == EquipmentAbility240504Status.HyperStay);
        Show<EquipmentAbility240604>("day meets night", 2406, static it => it.status > EquipmentAbility240604Status.Stay,
            static it => it.status is EquipmentAbility240604Status.TavrinStay or EquipmentAbility240604Status.OlwenneStay);
        Show<EquipmentAbility440504>("the hall of thunder", 4405, static it => it.needShowTriggerEffect,
            static it => it.status == EquipmentAbility440504Status.Hyper);
        Show<EquipmentAbility440204>("the plot", 4402);
    }

    private static Hero Hero => Main.battleObject!.hero;

    private static void Wear(int item)
    {
        var piece = Hub.addEquipmentInstance(item, "preview")!;
        Hub.setSuitEquipment(Hub.heroData.suitData!, piece.config.type, piece);
        Hero.invincibleCount++;
    }

    private void Show<T>(string name, int item, params Func<T, bool>[] moments)
    {
        Step(name, () => Wear(item));
        foreach (var moment in moments)
        {
            Expect("it goes on", () => Hero.skillManager.getAllSkills(all: true).OfType<T>().Any(moment));
            Step("watch", static () => { });
        }

        Step("take a plain weapon", static () => Wear(PlainWeapon));
    }
}
