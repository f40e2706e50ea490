namespace Game.Meta;

public sealed class UnlockSystemConfigRoot : SimpleConfigRoot<UnlockSystemConfig>;
