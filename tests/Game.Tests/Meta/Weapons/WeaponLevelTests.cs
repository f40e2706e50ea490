/*
 * Checks what a new sword level sets off: a notice on screen, and the half price of costumes that
 * belong to the weapon. Both tests raise the level through Hub.addWeaponLevel.
 */
using CommonUI;

namespace Game.Tests.Meta;

public sealed class WeaponLevelTests : GameTest
{
    public WeaponLevelTests() => EnterAs(SamplePlayer.New);

    private WeaponData Sword => Hub.weaponDataRoot!.getData(WeaponCategory.Sword)!;

    [Fact]
    public void A_level_that_adds_attack_is_announced()
    {
        Hub.addWeaponLevel(Sword, Sword.startLevel - 1);

        // The label holds markup, so the brackets make sure that 15 stands alone between two tags
        // and is not part of a longer number.
        PlayUntil(() => UIRoot.Instance.Children.OfType<NoticeInformationNode>().Any(static notice =>
            notice.infoNode.titleLabel.Text.Contains("]15[")));
    }

    [Fact]
    public void Mastery_opens_the_half_price_of_its_own_costumes_once()
    {
        // Costume 2 belongs to another weapon and 3 needs level 9, so just costume 1 may open.
        EmptyTables.Load(VanityDataHandler.Instance, """
            {"config":{"1":{"weaponType":"sword","halfCostRate":0.5,"halfCostExpLevel":3},
            "2":{"weaponType":"blade","halfCostRate":0.5,"halfCostExpLevel":3},
            "3":{"weaponType":"sword","halfCostRate":0.5,"halfCostExpLevel":9}}}
            """);
        var opened = new List<(int Id, int Level)>();
        // Notes the level at the moment of the event: it must already be 3, and the fourth level
        // must not raise the event again.
        Hub.unlockVanityHalfCostEvent += vanity => opened.Add((vanity.id, Sword.level));
        for (var i = 0; i < 4; i++)
            Hub.addWeaponLevel(Sword, 1);

        Assert.Equal([(1, 3)], opened);
    }
}
