using Game.Events.ChestHD;
using Game.Events.HD;
using Game.Events.RaceHD;

namespace Game.State;

/// <summary>The events.</summary>
// TODO: events
public partial class EducationData
{
    public HDData? hdData7 { get; internal set; }

    public HDData? hdData10 { get; internal set; }

    public ChestHDData? chestHDData1 { get; internal set; }

    public RaceHDDataRoot raceHDDataRoot { get; } = new();
}
