namespace Game.Battle;

/// <summary>A foe summons a left and a right part. Each tells when it is at its place, and then both begin together.</summary>
/// <param name="left">Ids of the bodies that go to the left.</param>
/// <param name="right">Ids of the bodies that go to the right.</param>
public sealed class FoePairCall(Foe caller, int[] left, int[] right)
{
    /// <summary>Parts that aren't at their place yet.</summary>
    private readonly List<Foe> awaited = [];

    private bool anyCame;

    /// <summary>A part that was killed on its way isn't waited for.</summary>
    private bool AllAreReady => anyCame && !awaited.Exists(static part => part.active);

    public void Add(Foe part)
    {
        var body = part.foeConfig.basic.propertyId;
        if (left.Contains(body))
            part.relativeLocation = Lowercase.Left;
        else if (right.Contains(body))
            part.relativeLocation = Lowercase.Right;

        part.uploadSummonAction += uploadSummonAction;
        awaited.Add(part);
        anyCame = true;
    }

    /// <returns>Whether all parts were ready, and begin now.</returns>
    public bool TryRelease()
    {
        if (!AllAreReady)
            return false;

        anyCame = false;
        awaited.Clear();
        caller.distributeSummonAction.Tell(FoeSummonMsg.EnterMove);
        return true;
    }

    private void uploadSummonAction(Foe part, FoeSummonMsg message)
    {
        if (message == FoeSummonMsg.CanEnterMove)
            awaited.Remove(part);
    }
}
