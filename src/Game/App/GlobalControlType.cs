namespace Game.App;

/// <summary>What currently controls the screen.</summary>
public enum GlobalControlType { User, Animation, Guide, Loading, Battle }
