namespace Game.Meta;

/// <summary>Records have nothing to configure.</summary>
public sealed class RecordConfigRoot : NSConfigObject;
