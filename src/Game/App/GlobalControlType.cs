namespace Game.App;

/// <summary>Who acts on the screen at the moment.</summary>
public enum GlobalControlType { User, Animation, Guide, Loading, Battle }
