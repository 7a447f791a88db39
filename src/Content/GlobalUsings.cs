global using Engine.Animation.Skeletal;
global using Engine.Resources;
