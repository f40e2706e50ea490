namespace Game.Battle.Heroes;

/// <summary>What the hero wears.</summary>
// TODO: hero - what he wears
public partial class Hero
{
    public event Action<SkinIns>? skinAddEvent;

    public event Action<SkinIns>? skinRemoveEvent;

    public event Action? changeGenderEvent;

    public string gender { get; private set; } = HeroGender.male;

    public bool isFemale => gender == HeroGender.female;

    /// <summary>What is seen of him.</summary>
    public SkinIns skinIns { get; private set; } = new() { type = SkinIns.BodyType };

    public SkinIns? weaponSkinIns { get; private set; }

    /// <summary>All that he wears; what comes later lies over the others.</summary>
    public List<SkinIns> skinInses { get; private set; } = [];

    /// <summary>The figure that he takes for a while.</summary>
    public string? targetSaName { get; set; }

    public SkinIns getSkinIns() => skinIns;

    /// <summary>His figure takes nothing on.</summary>
    public bool disableSlot() => skinIns.config.Basic?.DisableSlot == true;

    public void addSkin(SkinIns skin)
    {
        skinInses.Add(skin);
        skinAddEvent?.Invoke(skin);
    }

    public void removeSkin(SkinIns skin)
    {
        skinInses.Remove(skin);
        skinRemoveEvent?.Invoke(skin);
    }

    public void changeGender(string gender)
    {
        this.gender = gender;
        changeGenderEvent?.Invoke();
    }
}
