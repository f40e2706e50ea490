namespace Game.Events;

/// <summary>The themes of the arena, one after another.</summary>
public sealed class PTTDataHandler : SimpleDataHandler<PTTConfigRoot, PTTDataRoot, PTTDataHandler>
{
    public override string module => "ptt";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: arena
public sealed class PTTConfigRoot : NSConfigObject;

public sealed class PTTDataRoot : UnitSimpleData<PTTConfigRoot>
{
    /// <summary>Another theme has begun.</summary>
    public event Action<PTTDataRoot>? updatePTTDataEvent;

    public PTTData? currData { get; private set; }

    /// <summary>For tests.</summary>
    internal void Begin(PTTData? data)
    {
        currData = data;
        updatePTTDataEvent?.Invoke(this);
    }
}

/// <summary>A theme of the arena.</summary>
public sealed class PTTData
{
    /// <summary>The trial in which it is fought.</summary>
    public SimpleChapterObject? trialObj { get; set; }
}
