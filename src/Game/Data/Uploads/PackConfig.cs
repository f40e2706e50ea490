namespace Game.Data;

/// <summary>Empty: the upload pack has no configuration.</summary>
public sealed class PackConfig : NSConfigObject;
