namespace Game.Meta;

/// <summary>The player's chips of one kind: either a chip resource, or the chips of one certain equipment.</summary>
public abstract class ChipStack
{
    public abstract string Name { get; }

    public abstract string Desc { get; }

    public abstract int Count { get; }

    /// <summary>The number of chips in a full set.</summary>
    public abstract int Need { get; }

    public abstract string BadgeKey { get; }

    public bool IsFull => Count >= Need;

    public abstract void ShowOn(CommonUI.WeaponIconNode icon);

    /// <summary>Calls <paramref name="show"/> now and whenever the count changes.</summary>
    public abstract void Bind(Scope scope, Action show);

    public abstract void View();

    /// <summary>Spends one set, or every whole set.</summary>
    /// <returns>What the player got; empty without a full set.</returns>
    public abstract SimpleRewardListConfig Merge(bool all);

    public abstract void TellShortage(EducationUI.EducationNode main);
}
