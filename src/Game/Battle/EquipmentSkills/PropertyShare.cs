namespace Game.Battle;

/// <summary>One skill's share in one property of the hero.</summary>
public sealed class PropertyShare(HeroBaseSkill owner)
{
    private bool isExtraRate;

    /// <summary>None while nothing is given.</summary>
    public string? Property { get; private set; }

    /// <summary>Replaces what was given before.</summary>
    /// <param name="property">None or an empty name gives nothing.</param>
    public void Give(string? property, float amount, bool asExtraRate = false)
    {
        // Withdrawing a share only to give it again would cost the hero the health that comes from it.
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
