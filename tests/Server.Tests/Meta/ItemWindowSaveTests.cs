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
}
