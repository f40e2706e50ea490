namespace Game.Core;

/// <summary>The services that count how players found the game.</summary>
public enum StatisticalPlatformType { Adjust, Appsflyer, All }
