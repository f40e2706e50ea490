namespace Game.Meta;

/// <summary>Empty: records have no configuration.</summary>
public sealed class RecordConfigRoot : NSConfigObject;
