using EducationUI;

namespace Game.Events;

/// <summary>The way to a bonus, seen while it is open.</summary>
// TODO: treasure hub - its entries take the place of these buttons
public abstract class BonusSideButton : SideButton
{
    protected abstract IBonusLadder Bonus { get; }

    protected override UnlockSystemData? unlockData => Bonus.unlockData;

    protected override bool isOpen => Bonus.isOpen;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.Listen(Bonus, it => it.anyRewardStateChangeEvent += reloadVisible);
    }
}
