using Game.Core;

namespace Game.Meta.Records;

/// <summary>Records have nothing to configure.</summary>
public sealed class RecordConfigRoot : NSConfigObject;
