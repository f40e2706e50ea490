using Messages;

namespace Game.State;

/// <summary>What others ask of the <see cref="Clans"/>.</summary>
partial class EducationData
{
    /// <summary>Raised when the player's request was accepted.</summary>
    public event Action? donateAddSuccAction;

    /// <summary>Raised when he has given a chip.</summary>
    public event Action<ClanUpdateDonateReq>? donateUpdateSuccAction;

    /// <summary>Raised when he has received chips, with the equipment's id and the number.</summary>
    public event Action<int, int>? donateReceiveSuccAction;

    public void GiveChip(ClanDonateModel request) => clans.GiveChip(request);
}
