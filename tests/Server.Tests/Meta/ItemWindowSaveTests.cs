namespace Server.Tests;

public sealed class ItemWindowSaveTests : GameTest
{
    private const int Sword = 2200;

    private static EquipmentInstance Weapon => Hub.heroData.suitData!.getInstance(EquipmentSlot.Weapon)!;

    [Fact]
    public void A_level_and_its_price_outlast_a_restart()
    {
        LaunchAs(SamplePlayer.Mid);
        Main.tryEquipEquipment(Hub.heroData.suitData!, Hub.addEquipmentInstance(Sword, RewardChannel.Mail)!);
        var window = Open(new EquipmentUpgradeWindow(Weapon));
        var left = Hub.resourceShowCount(Resource.Iron) - Weapon.cost;
        Tap(window.viewNode.btn);
        var attack = Weapon.currentAttack;

        ComeBack(TimeSpan.FromSeconds(10));
        Assert.Equal((Sword, 2, attack, left),
            (Weapon.config.id, Weapon.level, Weapon.currentAttack, Hub.resourceShowCount(Resource.Iron)));
    }

    [Fact]
    public void He_closes_the_game_at_the_sight_of_the_other_loadout_and_fights_on_with_his_own()
    {
        LaunchAs(SamplePlayer.Late);
        var own = Hub.heroData.suitData!.id;
        Main.uiNode.eduTab = EduTab.Equipment;
        Play(1);
        Tap(Main.uiNode.equipNode.suit2Btn);
        Assert.NotEqual(own, Hub.heroData.suitData!.id);

        ComeBack();
        Assert.Equal(own, Hub.heroData.suitData!.id);
    }
}
