namespace Game.Meta;

/// <summary>The levels of each weapon type: newly reached ones, buying with gems or scrolls, and all of them reached.</summary>
public sealed class ProficiencyPreview : PlayerPreview
{
    public ProficiencyPreview() : base(SamplePlayer.Mid)
    {
        Open("the sword", () => WindowAfter(WeaponCategory.Sword, levels: 0));
        Open("the fist, two levels further", () => WindowAfter(WeaponCategory.Fist, levels: 2));
        Open("the blade, with scrolls", () =>
        {
            Hub.addResource(Resource.WeaponExpJuan, 3);
            return WindowAfter(WeaponCategory.Blade, levels: 0);
        });
        Open("the stick, mastered", () => WindowAfter(WeaponCategory.Stick, levels: 100));
    }

    private static WeaponLevelInfoWindow WindowAfter(int category, int levels)
    {
        var weapon = Hub.weaponDataRoot!.getData(category)!;
        Hub.addWeaponLevel(weapon, levels);
        return new WeaponLevelInfoWindow(weapon);
    }
}
