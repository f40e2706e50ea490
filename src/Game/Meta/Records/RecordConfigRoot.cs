using Game.Core;

namespace Game.Meta.Records;

// TODO: records - saving and loading
public sealed class RecordConfigRoot : NSConfigObject;
