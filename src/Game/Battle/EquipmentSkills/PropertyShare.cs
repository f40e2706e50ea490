namespace Game.Battle;

/// <summary>One skill's contribution to one property of the hero.</summary>
public sealed class PropertyShare(HeroBaseSkill owner)
{
    private bool isExtraRate;

    /// <summary>The property that is raised; null if none is.</summary>
    public string? Property { get; private set; }

    /// <summary>Sets the contribution, and replaces the one before.</summary>
    /// <param name="property">Null or an empty name removes the contribution.</param>
    public void Give(string? property, float amount, bool asExtraRate = false)
    {
        // Removing a health bonus only to add it again would cost the hero the health that came from it.
        if (property != Property)
            Withdraw();
        (Property, isExtraRate) = (string.IsNullOrEmpty(property) ? null : property, asExtraRate);
        Set(amount);
    }

    public void Withdraw()
    {
        Set(0);
        Property = null;
    }

    private void Set(float amount)
    {
        if (Property == null)
            return;

        if (isExtraRate)
            owner.hero.setPropertyExtraRate(Property, owner.tag, amount);
        else
            owner.hero.setPropertyValue(Property, owner.tag, amount);
    }
}
