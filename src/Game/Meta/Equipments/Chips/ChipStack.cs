namespace Game.Meta;

/// <summary>The player's chips of one kind. The screens treat both sorts alike: those of a resource and those of one equipment.</summary>
public abstract class ChipStack
{
    public abstract string Name { get; }

    public abstract string Desc { get; }

    public abstract int Count { get; }

    /// <summary>So many make a set.</summary>
    public abstract int Need { get; }

    public abstract string BadgeKey { get; }

    public bool IsFull => Count >= Need;

    public abstract void ShowOn(CommonUI.WeaponIconNode icon);

    /// <summary>Calls now and whenever the count changes.</summary>
    public abstract void Bind(Scope scope, Action show);

    public abstract void View();

    /// <summary>Spends one set, or every whole set.</summary>
    /// <returns>What the player got; empty without a full set.</returns>
    public abstract SimpleRewardListConfig Merge(bool all);

    public abstract void TellShortage(EducationUI.EducationNode main);
}
