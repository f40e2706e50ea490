namespace Game.Events;

/// <summary>Sells the costumes whose channel is the event's. It has no data of its own.</summary>
public sealed class HDEncoreSection : HDSection
{
    public override string Module => "encore";

    public override EventPage? MakePage(HDData data) => PageNamed(data, "EncoreNode");
}
