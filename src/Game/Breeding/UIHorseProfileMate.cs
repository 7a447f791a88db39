using Fernhoof.Horses;

namespace Fernhoof.Breeding;

/// <summary>One of the two horses that are to be mated.</summary>
public class UIHorseProfileMate : UIHorseProfile;
